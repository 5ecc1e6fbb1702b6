import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { FieldConstraint, FormDefinition, FormField } from '@/records/form';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { fieldsOf, firstNamed, withFields } from './fields';
import { prefill } from './prefill';

const records = <Item>(list: Item[] | undefined): Item[] =>
  Array.isArray(list) ? list.filter((item) => typeof item === 'object' && item !== null) : [];

/** Drops anything but objects, and the nulls that the server writes for missing values. */
const tidyField = (field: FormField): FormField => ({
  ...Object.fromEntries(Object.entries(field).filter(([, value]) => value !== null)),
  constraints: records(field.constraints),
  ...(field.optionList && { optionList: records(field.optionList) }),
});

const userIdAsMobile: FieldConstraint[] = [
  { type: 'required', msgCode: 'R7M0033', errorMessage: 'form.input.error.required', priority: 20, parameters: {} },
  {
    type: 'length',
    msgCode: 'R7S0026',
    errorMessage: 'register.mobile.error.length',
    priority: 21,
    parameters: { min: 1, max: 12 },
  },
];

/** Makes the second field of the loyalty sign-in accept a mobile number or an e-mail address. */
function parseDataWithMobileField(form: FormDefinition): FormDefinition {
  const asUserId = (old: FormField): FormField => ({
    name: C.FORM_VIEW_NAME_MOBILENUMBER,
    type: C.FORM_VIEW_TYPE_TEXT,
    label: old.label,
    constraints: old.constraints,
    constraintsEmail: old.constraints,
    constraintsMobile: userIdAsMobile,
    placeholder: old.placeholder,
    placeholderEmail: old.placeholder,
    placeholderMobile: I18n.translate('form_mobile_placeholder'),
    dtoFields: old.dtoFields,
    dtoFieldsForDataRead: old.dtoFieldsForDataRead,
    inputValue: old.inputValue,
    defaultValue: old.defaultValue,
    displayPrefix: false,
  });
  return withFields(
    form,
    0,
    fieldsOf(form, 0).map((field, at) => (at === 1 ? asUserId(field) : field)),
  );
}

/** A country code and the next mobile number are rendered as one field. */
function joinMobileNumbers(fields: FormField[], keepsPrefixFlag: boolean): FormField[] {
  const codeKinds = BuConfigFlags.getSpecialCountryCodeTypes();
  // A code that is chosen from a list is told by the name of the list, too.
  const isCountryCode = ({ type = '', fieldOptionType = '' }: FormField) =>
    codeKinds.includes(type) || (type !== C.FORM_VIEW_TYPE_HIDDEN && codeKinds.includes(fieldOptionType));
  const mobileNames = BuConfigFlags.getSpecialMobileNames();
  let countryCode: FormField | undefined;
  return fields.map((field) => {
    if (isCountryCode(field)) {
      const controlling = firstNamed(fields, field.dependsOnField)?.defaultValue;
      const isLeftOut = controlling !== undefined && field.dependsOnFieldValueIsNotIn?.includes(controlling);
      countryCode = isLeftOut ? undefined : field;
      return field;
    }
    if (!countryCode || !mobileNames.includes(field.name ?? '')) return field;
    const countryCodeField = countryCode.name;
    countryCode = undefined;
    if (field.type === C.FORM_VIEW_TYPE_HIDDEN || field.type === C.FORM_VIEW_TYPE_DISPLAY_TEXT) return field;
    const displayPrefix = keepsPrefixFlag ? field.displayPrefix : true;
    return { ...field, type: C.FORM_VIEW_TYPE_SPECIAL_MOBILE_PHONE, countryCodeField, displayPrefix };
  });
}

/** These patterns are written for the server's engine; it checks them itself. */
const withoutEmojiPatterns = (field: FormField): FormField =>
  field.specialType === C.FORM_VIEW_SPECIAL_TYPE_EMOJI_FILTER
    ? { ...field, constraints: field.constraints?.filter(({ type }) => type !== C.CONSTRAINT_TYPE_PATTERN) }
    : field;

/** A consent always has a value, even when it is a sentence without a checkbox. */
const withConsentValue = (field: FormField): FormField =>
  field.specialType === C.FORM_VIEW_SPECIALTYPE_TNC && !field.defaultValue
    ? { ...field, defaultValue: 'false' }
    : field;

const mapSteps = (form: FormDefinition, change: (fields: FormField[]) => FormField[]): FormDefinition => ({
  ...form,
  steps: records(form.steps).map((step) => ({ ...step, fields: change(records(step.fields)) })),
});

/** Prepares a definition for display. It has no steps when there is nothing to show. */
export function prepareForm(
  loaded: FormDefinition,
  { defaultValues, isDynamicUserId = false }: { defaultValues?: object; isDynamicUserId?: boolean },
): FormDefinition {
  const tidy = mapSteps(loaded, (fields) => fields.map(tidyField));
  const filled = prefill(isDynamicUserId ? parseDataWithMobileField(tidy) : tidy, defaultValues);
  return mapSteps(filled, (fields) =>
    joinMobileNumbers(fields, isDynamicUserId).map(withoutEmojiPatterns).map(withConsentValue),
  );
}
