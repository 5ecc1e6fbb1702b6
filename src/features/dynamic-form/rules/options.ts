import type { FieldOption } from '@/records/app-config';
import type { FormField } from '@/records/form';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { fieldValue, isLanguageIsocodeCase, shouldShowField, withValue } from './fields';

/** A choice is an option's id or, when it was prefilled, perhaps its label. */
export function chosenOption(field: FormField, options = field.optionList): FieldOption | undefined {
  const value = fieldValue(field);
  return options?.find(({ id }) => id === value) ?? options?.find(({ label }) => label === value);
}

/** The key of a field's option list, if it does not depend on another field of the step. */
export function staticListKey(field: FormField, fields: FormField[]): string | undefined {
  if (parentOf(field, fields)) return undefined;
  const isLanguage = isLanguageIsocodeCase(field.specialType);
  return field.fieldOptionType || (isLanguage ? C.FORM_FIELD_OPTIONS_TYPE_LANGUAGE : undefined);
}

export function withStaticList(field: FormField, optionList: FieldOption[] | undefined): FormField {
  const first = optionList?.[0];
  if (!first) return field;
  return { ...field, optionList, ...(field.autoSelectFirstOption && { defaultValue: first.id }) };
}

export function parentOf(field: FormField, fields: FormField[]): FormField | undefined {
  const parentName = field.fieldOptionParentField?.toLowerCase();
  const named = parentName ? fields.filter(({ name }) => name?.toLowerCase() === parentName) : [];
  return named.find((other) => shouldShowField(other, fields)) ?? named[0];
}

/** The id of the parent's choice; empty while none is made, undefined when the list has no parent. */
export function parentValueOf(field: FormField, fields: FormField[]): string | undefined {
  const parent = parentOf(field, fields);
  if (!parent || !field.fieldOptionType || !shouldShowField(field, fields)) return undefined;
  return chosenOption(parent)?.id ?? fieldValue(parent);
}

/** Another province may have a barangay of the same name. */
export const withoutBarangay = (fields: FormField[]): FormField[] =>
  fields.map((field) => (field.fieldOptionType === 'BARANGAY' ? withValue(field, '') : field));

/** The field after a change of its parent: a choice that is not in the new list is cleared. */
export function withCascadedList(field: FormField, optionList: FieldOption[]): FormField {
  if (chosenOption(field, optionList)) return { ...field, optionList };
  return withValue({ ...field, optionList }, (field.autoSelectFirstOption && optionList[0]?.id) || '');
}
