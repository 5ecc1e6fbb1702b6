import { Validators } from '@/basics/validators';

export interface GiftParties {
  receiverName: string;
  receiverEmail: string;
  senderName: string;
}

/** The key of the text that explains why a gift cannot be paid yet. With a wrong address it would reach nobody. */
export function giftError({ receiverName, receiverEmail, senderName }: GiftParties): string | undefined {
  if (!receiverName.trim() || !senderName.trim()) return 'eWallet_GiftFormFill_alertMessage_mandatoryField';
  if (!Validators.checkEmailValidate(receiverEmail.trim())) return 'eWallet_GiftFormFill_alertMessage_email';
  return undefined;
}

/** The gift in an inbox message. Anything but a text counts as missing. */
export function readAnnouncedGift(json = ''): { cardFaceUrl?: string; message?: string; token?: string } {
  try {
    const { cardFaceUrl, message, token } = JSON.parse(json);
    const text = (value: unknown) => (typeof value === 'string' ? value : undefined);
    return { cardFaceUrl: text(cardFaceUrl), message: text(message), token: text(token) };
  } catch {
    return {};
  }
}
