import type { SavedPaymentCard } from '@/records/payment';
import { Images } from '@/ui/pictures/images';

type OfCard = Pick<SavedPaymentCard, 'cardType'>;

/** Such as "visa" or "master"; for some families of cards "V", "VISA" or "AE". */
export const cardTypeOf = ({ cardType }: OfCard): string =>
  (typeof cardType === 'string' ? cardType : cardType?.code) ?? '';

/** The brand's mark: Visa's, or for any other card Mastercard's. */
export const cardMark = (card: OfCard) => (/^v/i.test(cardTypeOf(card)) ? Images.saved_visa() : Images.saved_master());
