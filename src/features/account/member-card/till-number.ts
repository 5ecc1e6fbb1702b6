import type { userWsDTO } from '@/records/member';

/** What the tills of Taiwan expect before a card number. */
const TAIWAN_PREFIX = '993';

/** The value of the card's codes: the card's number, or the member's while no card is issued. */
export function tillNumber(loyalty: userWsDTO['loyaltyInformation'], market: string): string {
  if (!loyalty?.cardNumber) return loyalty?.memberNumber ?? '';
  return market === 'tvytw' ? TAIWAN_PREFIX + loyalty.cardNumber : loyalty.cardNumber;
}
