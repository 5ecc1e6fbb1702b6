import type { BankDayPromotion } from '@/records/cart';
import type { SavedPaymentCard } from '@/records/payment';
import type { AnyCart } from './amounts';

/** The partner bank's card programme in Hong Kong. */
export const PROGRAMME = 'QX_HSBVP';

export const FREE_DELIVERY = { accountId: '1399', uid: 'hsbcFreeDelivery' };

/** The promotions of the partner bank: their accounts, and their names on a cart. */
const partnerPromotions = [
  { accountId: '1904', uid: 'hsbc' },
  { accountId: '2428', uid: 'hsbcBirthday' },
  FREE_DELIVERY,
];

export const bankPromotionMapping = (key: string | undefined): { accountId: string; uid: string } =>
  partnerPromotions.find(({ accountId, uid }) => accountId === key || uid === key) ?? { accountId: '', uid: '' };

/** The partner programme of the card that pays for the cart. */
export const getPartnershipProgramName = (cart: AnyCart): string =>
  cart?.appliedBankDayPromotions?.filter(({ uid }) => uid && bankPromotionMapping(uid).uid === uid).at(-1)
    ?.subClubProgramName ?? '';

export const isOfProgramme = ({ subClubProgramName }: BankDayPromotion): boolean => subClubProgramName === PROGRAMME;

/** Whether the card is linked to the programme. */
export const isEnrolledCard = (card: SavedPaymentCard | undefined): boolean =>
  Boolean(card?.availableProgramsList?.some((one) => one.programName?.toUpperCase() === PROGRAMME && one.isEnrolled));

/** Whether a payment earns a bank's offer. The number of a card that is still to be entered is checked by the bank. */
export function earnsOffer(offer: BankDayPromotion, paymentMode = '', card?: SavedPaymentCard): boolean {
  const { supportedPaymentModesCode: modes, supportedBanks = [] } = offer;
  if (modes?.length && !modes.includes(paymentMode)) return false;
  if (isOfProgramme(offer)) return isEnrolledCard(card);
  const numbers = supportedBanks
    .flatMap(({ supportedCards }) => supportedCards ?? [])
    .flatMap(({ bankIdentificationNumber }) => bankIdentificationNumber ?? []);
  return !card?.cardNumber || numbers.length === 0 || numbers.includes(card.cardNumber.slice(0, 6));
}
