import type { ContactPicker as OnPhones } from './contact-picker';

type Chooser = { select(fields: ['tel']): Promise<{ tel?: string[] }[]> };

const chooser = () => (navigator as { contacts?: Chooser }).contacts;

/** Only some browsers on phones have a contact picker. */
export const ContactPicker: typeof OnPhones = {
  isAvailable: () => chooser() !== undefined,
  needsPermission: false,
  pickNumbers: async () => (await chooser()?.select(['tel']))?.[0]?.tel ?? [],
};
