import { I18n } from '@/config/language/i18n';
import type { FormField } from '@/records/form';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { getErrorMessageFromConstraint } from './constraints';
import { fieldsOf, fieldValue, firstNamed, isRequired, lastNamed, type MaybeForm, shouldShowField } from './fields';

const uncheckedKinds: (string | undefined)[] = [
  C.FORM_VIEW_TYPE_HIDDEN,
  C.FORM_VIEW_TYPE_TITLE,
  C.FORM_VIEW_TYPE_DISPLAY_TEXT,
  C.FORM_VIEW_TYPE_CHECKBOX,
];

/** What the shopper has entered: of a captcha only the text, not the token before it. */
export function enteredValue(field: FormField | undefined): string {
  const value = fieldValue(field);
  return field?.type === C.FORM_VIEW_TYPE_CAPTCHA ? value.slice(value.indexOf('|') + 1) : value;
}

const brokenConstraint = (field: FormField, fields: FormField[]) =>
  getErrorMessageFromConstraint(fields, enteredValue(field), field.constraints);

/** Empty although the choice in another field requires it. */
function isWantedAndEmpty(field: FormField, fields: FormField[]): boolean {
  if (field.specialType !== C.FORM_VIEW_SPECIAL_TYPE_REQUIRED_CHECK || fieldValue(field)) return false;
  const controlling = firstNamed(fields, field.dependsOnField);
  return Boolean(controlling && field.dependsOnFieldValueIsIn?.map(String).includes(fieldValue(controlling)));
}

const isConsentMissing = (field: FormField) =>
  field.specialType === C.FORM_VIEW_SPECIALTYPE_TNC &&
  field.type === C.FORM_VIEW_TYPE_CHECKBOX &&
  fieldValue(field) !== 'true';

/** The error of a field, as it is shown. */
export function fieldError(field: FormField, fields: FormField[]): string | undefined {
  if (!shouldShowField(field, fields)) return undefined;
  if (isConsentMissing(field)) return I18n.translate('form_consent_missing');
  if (uncheckedKinds.includes(field.type)) return undefined;
  return isWantedAndEmpty(field, fields)
    ? I18n.translate('check_field_valid_message')
    : brokenConstraint(field, fields);
}

/** Only required fields block a step. A mistake in an optional field is shown, and left to the server. */
export const blocksStep = (field: FormField, fields: FormField[]): boolean =>
  (isRequired(field) || isWantedAndEmpty(field, fields) || isConsentMissing(field)) &&
  fieldError(field, fields) !== undefined;

/** The messages of the invalid fields, in their order. The consent to the terms is checked separately. */
export const getAllFieldErrorMessage = (fields: FormField[] = []): string[] =>
  fields
    .filter((field) => !isConsentMissing(field) && blocksStep(field, fields))
    .flatMap((field) => fieldError(field, fields) ?? []);

/** Undefined without fields. */
export const getAllFieldIsFulFillConstraint = (fields: FormField[] | undefined): boolean | undefined =>
  fields && getAllFieldErrorMessage(fields).length === 0;

/** Null if every field is valid, and empty without fields. */
export const getAllFieldFirstErrorConstraint = (fields: FormField[] | undefined): string | null =>
  fields?.length ? (getAllFieldErrorMessage(fields)[0] ?? null) : '';

/** True also for a step that asks for no consent. */
export const isTNCSelected = (fields: FormField[] = []): boolean =>
  !fields.some((field) => isConsentMissing(field) && shouldShowField(field, fields));

/** The message of one field, whether or not it is required or visible. */
export function getErrMsgForField(form: MaybeForm, step: number, name: string): string | undefined {
  const fields = fieldsOf(form, step);
  const field = lastNamed(fields, name);
  return field && brokenConstraint(field, fields);
}
