import type { FormField } from '@/records/form';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { fieldsOf, fieldValue, getOtpRequestInfo, hasRow, lastNamed, type MaybeForm } from './fields';

const codeNames: (string | undefined)[] = [C.FORM_VIEW_NAME_PASSPHRASE, C.FORM_VIEW_NAME_OTP_VERIFY];
const undemandingKinds: (string | undefined)[] = [C.FORM_VIEW_TYPE_TITLE, C.FORM_VIEW_TYPE_DISPLAY_TEXT];

/** The field into which a one-time code is typed. */
export const isCodeField = ({ name, type }: FormField): boolean =>
  codeNames.includes(name) && type !== C.FORM_VIEW_TYPE_HIDDEN;

/** A step that follows another and asks for nothing but a one-time code. */
export function isCodeStep(form: MaybeForm, step: number): boolean {
  const fields = fieldsOf(form, step);
  const asked = fields.filter(({ type }, index) => hasRow(fields, index) && !undemandingKinds.includes(type));
  return step > 0 && asked.length > 0 && asked.every(isCodeField);
}

/** Where the code of a step is sent, according to the previous steps, and its purpose. */
export function codeRequestOf(form: MaybeForm, step: number) {
  const before = [...Array(step).keys()].flatMap((at) => fieldsOf(form, at));
  const value = (name: string) => fieldValue(lastNamed(before, name));
  const { otpAction, otpType = 'SMS' } = getOtpRequestInfo(form);
  return {
    otpAction,
    otpType,
    target: value(otpType === 'EMAIL' ? C.FORM_VIEW_NAME_EMAIL : C.FORM_VIEW_NAME_MOBILENUMBER),
    countryCode: value(C.FORM_VIEW_NAME_MOBILE_NUMBER_COUNTRY_CODE),
  };
}
