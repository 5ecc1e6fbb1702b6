import type { FormModel } from '@/features/dynamic-form';
import type { MemberAddress } from '@/records/address';
import { latestAddress } from '../requests';
import { isOfRecipient, recipientFields } from './address-fields';

/**
 * The saved address that a form shows, as it is now. A place is taken over whole or not at all: half of another device's
 * and half of the shopper's would be a third one.
 */
export async function latestValues(form: FormModel, shown: MemberAddress): Promise<MemberAddress | undefined> {
  const latest = await latestAddress(shown.id);
  // The source is set by the app, not by the shopper.
  const isSamePlace = form.changedFields().every((name) => name === 'addressSource' || isOfRecipient(name));
  if (!latest || isSamePlace) return latest;
  return { ...shown, ...Object.fromEntries(recipientFields.map((name) => [name, latest[name]])) };
}
