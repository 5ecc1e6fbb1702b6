import { marketFacts } from '@/config/market-facts';
import type { FormField } from '@/records/form';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { atPath, captchaRecord, mergeBodies, type RequestBody } from './body';
import { fieldsOf, fieldValue, type MaybeForm } from './fields';

function simpleValue(field: FormField): unknown {
  const { name, type, inputValue, defaultValue } = field;
  if (name === 'preferencesInformation') return { language: { isocode: '' } };
  if (type === C.FORM_VIEW_TYPE_HIDDEN && name === C.FORM_VIEW_NAME_ISO_CODE && marketFacts().sendsHiddenCountry) {
    return fieldValue(field);
  }
  if (type === C.FORM_VIEW_TYPE_CAPTCHA && inputValue) return captchaRecord(inputValue) ?? inputValue;
  return type === C.FORM_VIEW_TYPE_SELECTIVE_PRODUCTS ? inputValue : inputValue || defaultValue;
}

/** The simple body of a step: every value at its plain path, without groups, labels or dependencies. */
export const getRequestBodyByStepIdx = (form: MaybeForm, step: number): RequestBody =>
  mergeBodies(
    fieldsOf(form, step).flatMap((field) => {
      const value = simpleValue(field);
      return value === undefined ? [] : (field.dtoFields ?? []).map((entry) => atPath(entry, value));
    }),
  );

/** The simple bodies of all steps. Where two write to one path, the later one wins. */
export const getAllStepsRequestBody = (form: MaybeForm): RequestBody =>
  mergeBodies((form?.steps ?? []).map((_, step) => getRequestBodyByStepIdx(form, step)));

export const getValidationApiEndpoint = (form: MaybeForm, step: number) => form?.steps?.[step]?.submit;
