import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { FormDefinition, FormField } from '@/records/form';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { withToggleParent } from './toggles';

const member = (record: unknown, name: string): unknown => (record as Record<string, unknown> | null)?.[name];
const segmentsOf = (entry: string) => (entry.split('#')[0] ?? '').split('.');
const asText = (value: unknown) =>
  value === null || value === undefined || typeof value === 'object' ? '' : String(value);

/** When the path is not found it is tried again from the top, so that "address.town" also reads a bare address. */
const read = (data: object, entry: string): unknown =>
  segmentsOf(entry).reduce<unknown>((reached, name) => member(reached ?? data, name), data);

const orderNumberOf = (data: object) =>
  [
    member(data, 'orderNumber'),
    member(member(data, 'value'), 'code'),
    ...['trimmedCode', 'trimmedOrderCode', 'code'].map((name) => member(data, name)),
  ]
    .map(asText)
    .find(Boolean);

function productCodes(field: FormField, entries: unknown[], entry: string): string {
  const path = segmentsOf(entry).slice(1);
  const codeOf = (orderEntry: unknown) => {
    const found = path.reduce((reached, name) => member(reached, name) ?? reached, orderEntry);
    return field.type === C.FORM_VIEW_TYPE_SELECTIVE_PRODUCTS ? member(member(found, 'product'), 'code') : found;
  };
  return entries.map(codeOf).map(asText).filter(Boolean).join(', ');
}

function prefillField(field: FormField, data: object): FormField {
  const entries = field.dtoFieldsForDataRead ?? [];
  const entry = entries.at(-1);
  if (!entry) return field;
  const found = read(data, entry);
  // Values that the shopper has entered stay.
  const filled = (value: string | undefined, defaultValue = value) => ({
    ...field,
    defaultValue,
    inputValue: field.inputValue || value,
  });
  const isListed = Array.isArray(found) && found.some((one) => entry.endsWith(`#${one}`));

  const orderEntries = member(data, 'entries');
  if (field.name === C.FORM_VIEW_NAME_PRODUCT_CODE && Array.isArray(orderEntries)) {
    return filled(productCodes(field, orderEntries, entry));
  }
  if (field.specialType === C.FORM_VIEW_SPECIAL_TYPE_MULTILINE) {
    const lines = entries.map((one) => asText(read(data, one)));
    return filled(lines.filter(Boolean).join('\n'));
  }
  if (field.type === C.FORM_VIEW_TYPE_CHECKBOX) {
    const value = Array.isArray(found) && entry.includes('#') ? isListed : found === '' ? undefined : found;
    return filled(String(!['', 'false'].includes(String(value ?? field.defaultValue ?? ''))));
  }
  if (field.type === C.FORM_VIEW_TYPE_TOGGLER) {
    if (field.name === 'enjoyIdentityDiscount') return filled(String(Boolean(found) && found !== 'false'), 'false');
    return filled(String(isListed));
  }
  if (field.name === C.FORM_VIEW_NAME_ORDER_NUMBER) return filled(orderNumberOf(data));
  return asText(found) ? filled(asText(found)) : field;
}

/** The definition with the values of a record: a profile, an address, an order. Without one, switches begin at "no". */
export function prefill(form: FormDefinition, data: object = {}): FormDefinition {
  const isOnlyHidden = form.id === BuConfigFlags.getFirstSignInFormId() && !BuConfigFlags.isPrefillFirstSignIn();
  const fill = (field: FormField) =>
    isOnlyHidden && field.type !== C.FORM_VIEW_TYPE_HIDDEN ? field : prefillField(field, data);
  return {
    ...form,
    steps: form.steps?.map((step) => ({ ...step, fields: withToggleParent((step.fields ?? []).map(fill)) })),
  };
}
