import type { FormDefinition, FormField, FormStep } from '@/records/form';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';

export type MaybeForm = FormDefinition | null | undefined;

/** The current value of a field. */
export const fieldValue = (field: FormField | undefined): string =>
  String(field?.inputValue || field?.defaultValue || '');

/** The field with a new value. A cleared field loses its default too, which would otherwise be validated and sent. */
export const withValue = (field: FormField, value: string): FormField => ({
  ...field,
  inputValue: value,
  ...(value === '' && { defaultValue: '' }),
});

export const fieldsOf = (form: MaybeForm, step: number): FormField[] => form?.steps?.[step]?.fields ?? [];

export const firstNamed = (fields: FormField[], name: string | undefined) =>
  name ? fields.find((field) => field.name === name) : undefined;

export const lastNamed = (fields: FormField[], name: string) => fields.findLast((field) => field.name === name);

export const getStepObjByIndex = (form: MaybeForm, step: number): FormStep | undefined => form?.steps?.[step];

/** Where several fields have the name, the last one counts. A field that was cleared has an empty value. */
export function getFormValueByFieldName(form: MaybeForm, step: number, name: string): string | undefined {
  const field = lastNamed(fieldsOf(form, step), name);
  return field?.inputValue ?? field?.defaultValue;
}

/** The same without the default. */
export const getFormInputValueByFieldName = (form: MaybeForm, step: number, name: string): string | undefined =>
  lastNamed(fieldsOf(form, step), name)?.inputValue;

export const withFields = (form: FormDefinition, step: number, fields: FormField[]): FormDefinition => ({
  ...form,
  steps: form.steps?.map((one, at) => (at === step ? { ...one, fields } : one)),
});

export const isRequired = (field: FormField): boolean =>
  field.constraints?.some(({ type }) => type === C.CONSTRAINT_TYPE_REQUIRED) ?? false;

export const isPassword = ({ type, specialType, name = '' }: FormField): boolean =>
  [type, specialType].includes(C.FORM_VIEW_SPECIAL_TYPE_PASSWORD) ||
  (type === C.FORM_VIEW_TYPE_TEXT && /password/i.test(name));

export const isLanguageIsocodeCase = (specialType: string | undefined): boolean =>
  specialType === C.FORM_VIEW_SPECIAL_TYPE_LANGUAGE_ISOCODE;

/** Whether a field is active, given the value of its controlling field. */
export function isAllowedBy(field: FormField, value: string): boolean {
  const holds = (list: string[] | undefined) => list?.some((one) => String(one) === value) ?? false;
  return field.dependsOnFieldValueIsIn?.length
    ? holds(field.dependsOnFieldValueIsIn)
    : !holds(field.dependsOnFieldValueIsNotIn);
}

/** A "0" is not a choice: the default counts instead. */
const controllingValue = ({ inputValue, defaultValue }: FormField) =>
  String((String(inputValue) === '0' ? defaultValue : inputValue || defaultValue) ?? '');

export function shouldShowField(field: FormField, fields: FormField[]): boolean {
  if (!field.dependsOnField || fields.length === 0) return true;
  return fields.some((other) => other.name === field.dependsOnField && isAllowedBy(field, controllingValue(other)));
}

/** The index of the country-code field that is rendered inside the mobile number at `index`, or -1. */
export function countryCodeIndex(fields: FormField[], index: number): number {
  const name = fields[index]?.countryCodeField;
  return name ? fields.findLastIndex((field, at) => at < index && field.name === name) : -1;
}

/** The index of the row that renders a field: its own, or that of the mobile number whose country code it is. */
export function rowOf(fields: FormField[], index: number): number {
  const mobile = fields.findIndex(
    (field, at) => countryCodeIndex(fields, at) === index && shouldShowField(field, fields),
  );
  return mobile < 0 ? index : mobile;
}

/** Hidden values, and offers that their screens show themselves. */
const undrawnKinds: (string | undefined)[] = [
  C.FORM_VIEW_TYPE_HIDDEN,
  C.FORM_VIEW_TYPE_PURCHASE_OPTION,
  C.FORM_VIEW_TYPE_MEMBER_UPGRADE_OPTION,
  C.FORM_VIEW_TYPE_HAVE_MEMBERCARD_OPTION,
];

export function hasRow(fields: FormField[], index: number): boolean {
  const field = fields[index];
  if (!field || undrawnKinds.includes(field.type)) return false;
  return shouldShowField(field, fields) && rowOf(fields, index) === index;
}

/** The text of a widget: a language by its name, a read-only mobile number with its country code. */
export function displayText(field: FormField, fields: FormField[]): string {
  const value = fieldValue(field);
  if (isLanguageIsocodeCase(field.specialType) && field.type !== C.FORM_VIEW_TYPE_SELECT && field.optionList?.length) {
    return field.optionList.find(({ id }) => id === value)?.label ?? '';
  }
  if (value && field.type === C.FORM_VIEW_TYPE_DISPLAY_TEXT && field.name === C.FORM_VIEW_NAME_MOBILENUMBER) {
    const code = fieldValue(firstNamed(fields, C.FORM_VIEW_NAME_MOBILE_NUMBER_COUNTRY_CODE));
    if (code) return `+${code.replace(/^\+/, '')} ${value}`;
  }
  return value;
}

/** -1 when no step has the id. */
export const getNextStepIndexByStepId = (steps: FormStep[] | undefined, id: string | undefined): number =>
  steps?.findIndex((step) => id !== undefined && step.id === id) ?? -1;

/** The action and the type for requesting a form's one-time codes. */
export function getOtpRequestInfo(form: MaybeForm): { otpAction?: string; otpType?: string } {
  const fields = form?.steps?.flatMap((step) => step.fields ?? []) ?? [];
  const find = (name: string) => fields.find((field) => field.name === name && field.defaultValue)?.defaultValue;
  return { otpAction: find('otpAction'), otpType: find('otpType') };
}

/** If the contact is the recipient, the contact's number follows the recipient's. */
export function alignMobileFieldsValue(fields: FormField[]): FormField[] {
  const mobile = lastNamed(fields, C.FORM_VIEW_NAME_MOBILENUMBER);
  const contact = lastNamed(fields, C.FORM_VIEW_NAME_CONTACT_MOBILE_NUMBER);
  const isSame = fieldValue(lastNamed(fields, C.FORM_VIEW_NAME_IS_SAME_WITH_RECIPIENT));
  if (!mobile || !contact || !isSame || isSame === 'false') return fields;
  return fields.map((field) => (field === contact ? withValue(field, fieldValue(mobile)) : field));
}
