import { FormViewConstants as C, type FormModel } from '@/features/dynamic-form';

const longestHongKongNumber = 8;

/** Anything but 6 to 11 digits counts as an e-mail address. */
const isMobileNumber = (typed: string) => /^\d{6,11}$/.test(typed);

/** The user id in the sign-in server's format: "+852-61234500" for a mobile number. */
export const fullUserId = (typed: string, countryCode: string): string =>
  isMobileNumber(typed) && countryCode ? `+${countryCode.replace(/^\+/, '')}-${typed}` : typed;

/** Adapts the user id field to a Hong Kong number, a mainland number or an address, by its content. */
export function followUserId(form: FormModel): void {
  const name = C.FORM_VIEW_NAME_MOBILENUMBER;
  const { placeholderEmail, placeholderMobile, constraintsEmail, constraintsMobile } = form.field(name) ?? {};
  const typed = form.value(name);
  if (!isMobileNumber(typed)) {
    const asAddress = { placeholder: placeholderEmail, constraints: constraintsEmail };
    form.changeField(name, { ...asAddress, displayPrefix: false, arrSelected: '' });
    return;
  }
  const code = typed.length <= longestHongKongNumber ? '852' : '86';
  const asNumber = { placeholder: placeholderMobile, constraints: constraintsMobile };
  form.changeField(C.FORM_VIEW_NAME_MOBILE_NUMBER_COUNTRY_CODE, { defaultValue: code, inputValue: code });
  form.changeField(name, { ...asNumber, displayPrefix: true, arrSelected: [`+${code}`] });
}
