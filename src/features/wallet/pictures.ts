import contact from 'lucide/dist/esm/icons/contact.mjs';
import { line } from '@/ui/pictures/compose';
import * as icons from '@/ui/pictures/page-icons';

const add = line(icons.plus);
const disabledCard = line(icons.ban);
const contacts = line(contact);
const qrCode = line(icons.qrCode);

export const WalletImages = {
  add: () => add,
  disabledCard: () => disabledCard,
  contacts: () => contacts,
  qrCode: () => qrCode,
};
