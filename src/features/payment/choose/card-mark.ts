import type { SavedPaymentCard } from '@/records/payment';
import { Images } from '@/ui/pictures/images';

type Card = Pick<SavedPaymentCard, 'cardType'>;

/** Such as "visa" or "master"; for some families of cards "V", "VISA" or "AE". */
export const cardTypeOf = ({ cardType }: Card): string =>
  (typeof cardType === 'string' ? cardType : cardType?.code) ?? '';

/** The brand's mark: Visa's, or for any other card Mastercard's. */
export const cardMark = (card: Card) => (/^v/i.test(cardTypeOf(card)) ? Images.saved_visa() : Images.saved_master());
