import type { AnyCart } from './amounts';

/** The promotions of the partner bank: their accounts, and their names on a cart. */
const partnerPromotions = [
  { accountId: '1904', uid: 'hsbc' },
  { accountId: '2428', uid: 'hsbcBirthday' },
  { accountId: '1399', uid: 'hsbcFreeDelivery' },
];

export const bankPromotionMapping = (key: string | undefined): { accountId: string; uid: string } =>
  partnerPromotions.find(({ accountId, uid }) => accountId === key || uid === key) ?? { accountId: '', uid: '' };

/** The partner programme of the card that pays for the cart. */
export const getPartnershipProgramName = (cart: AnyCart): string =>
  cart?.appliedBankDayPromotions?.filter(({ uid }) => uid && bankPromotionMapping(uid).uid === uid).at(-1)
    ?.subClubProgramName ?? '';
