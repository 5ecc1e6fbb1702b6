import { marketFacts } from '@/config/market-facts';
import type { FormModel } from '@/features/dynamic-form';
import type { PlaceDetails } from '@/records/address';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { Palette } from '@/ui/tokens/design-tokens';
import type { AddressFormContext } from './contexts';

// Adapts the fields of an address form. Fields that a form does not have are skipped.

/** All others belong to the place. */
export const recipientFields = ['firstName', 'lastName', 'mobileNumberCountryCode', 'mobileNumber'] as const;

export const isOfRecipient = (name: string): boolean => recipientFields.some((one) => one === name);

const migrationNotice = 'plsUpdateDetailInfo';

/** Tells the backend how a new address was entered. */
const sources: Partial<Record<AddressFormContext['kind'], string>> = {
  create: 'R7',
  createWithSuggestion: 'R7',
  cannotFind: 'R7_AUTO_COMPLETED_FAILED',
};

/** A suggestion form shows these only once it has a street. */
function showHiddenFieldsRelevantToAddress(form: FormModel): void {
  for (const name of ['floor', 'block', 'postalCode']) {
    if (form.field(name)?.type === C.FORM_VIEW_TYPE_HIDDEN) form.changeField(name, { type: C.FORM_VIEW_TYPE_TEXT });
  }
}

/** Turns a newly loaded form into the variant that the caller requested. */
export function prepareFields(form: FormModel, context: AddressFormContext | undefined): void {
  const kind = context?.kind;
  form.setValues({ addressSource: kind && sources[kind] });
  if (kind === 'existingWithSuggestion' || kind === 'migrating') showHiddenFieldsRelevantToAddress(form);
  if (kind !== 'migrating') {
    form.changeField(migrationNotice, { type: C.FORM_VIEW_TYPE_HIDDEN });
    return;
  }
  for (const name of [migrationNotice, C.FORM_VIEW_NAME_ADDRESS_LINE]) form.changeField(name, { color: Palette.error });
}

const placeParts = [
  'addressLine1',
  'district',
  'province',
  'subDistrict',
  'block',
  'city',
  'state',
  'postalCode',
  'placeId',
  'longitude',
  'latitude',
] as const;

/**
 * Writes a chosen place into the form, and ends a migration. Fields that the place lacks are cleared: they belonged to
 * the previous one.
 */
export function applyPlace(form: FormModel, market: string, place: PlaceDetails): void {
  const parts = [...placeParts, ...(marketFacts(market).placeParts ?? [])];
  form.setValues({
    ...Object.fromEntries(parts.map((name) => [name, String(place[name] ?? '')])),
    addressSource: 'R7_AUTO_COMPLETED',
  });
  // Marks the code as not typed: see `forgetPostalCode`.
  form.changeField('postalCode', { defaultValue: form.value('postalCode') });
  showHiddenFieldsRelevantToAddress(form);
  form.changeField(migrationNotice, { color: undefined, type: C.FORM_VIEW_TYPE_HIDDEN });
  form.changeField(C.FORM_VIEW_NAME_ADDRESS_LINE, { color: undefined });
}
