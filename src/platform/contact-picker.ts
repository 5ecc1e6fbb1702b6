import * as Contacts from 'expo-contacts/legacy';

/** The device's own chooser of contacts. */
export const ContactPicker = {
  isAvailable: (): boolean => true,
  /** A browser asks for nothing beforehand: its chooser is the consent. */
  needsPermission: true,

  /** The phone numbers of the chosen contact, as they are written there; none when the owner cancels. */
  async pickNumbers(): Promise<string[]> {
    const contact = await Contacts.presentContactPickerAsync();
    return contact?.phoneNumbers?.flatMap(({ number }) => (number ? [number] : [])) ?? [];
  },
};
