import type { FormModel } from '@/features/dynamic-form';
import type { MemberAddress } from '@/records/address';
import { latestAddress } from '../requests';
import { recipientFields } from './address-fields';

const isOfRecipient = (name: string) => recipientFields.some((one) => one === name);

/**
 * The saved address that a form shows, as it is now. A place is taken over whole or not at all: half of another device's
 * and half of the shopper's would be a third one.
 */
export async function latestValues(form: FormModel, shown: MemberAddress): Promise<MemberAddress | undefined> {
  const latest = await latestAddress(shown.id);
  if (!latest || form.changedFields().every(isOfRecipient)) return latest;
  return { ...shown, ...Object.fromEntries(recipientFields.map((name) => [name, latest[name]])) };
}
