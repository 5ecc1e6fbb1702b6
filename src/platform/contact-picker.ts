import * as Contacts from 'expo-contacts/legacy';
import { untilPickerClosed } from './until-picker-closed';

/** The device's own contact picker. */
export const ContactPicker = {
  isAvailable: (): boolean => true,
  /** A browser asks for no permission beforehand: using its picker is the consent. */
  needsPermission: true,

  /** The phone numbers of the chosen contact, unchanged; none when the shopper cancels. */
  async pickNumbers(): Promise<string[]> {
    const contact = await untilPickerClosed(Contacts.presentContactPickerAsync());
    return contact?.phoneNumbers?.flatMap(({ number }) => (number ? [number] : [])) ?? [];
  },
};
