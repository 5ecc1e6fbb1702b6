import headset from 'lucide/dist/esm/icons/headset.mjs';
import inbox from 'lucide/dist/esm/icons/inbox.mjs';
import mail from 'lucide/dist/esm/icons/mail.mjs';
import mailCheck from 'lucide/dist/esm/icons/mail-check.mjs';
import messagesSquare from 'lucide/dist/esm/icons/messages-square.mjs';
import { line, scene } from '@/ui/pictures/compose';
import { Palette } from '@/ui/tokens/design-tokens';

export const SupportImages = {
  chat: scene(messagesSquare),
  contact: scene(headset, 'sky'),
  mail: line(mail, Palette.text),
  inbox: scene(inbox),
  messageSent: scene(mailCheck),
};
