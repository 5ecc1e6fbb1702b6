import { marketFacts } from '@/config/market-facts';
import type { userWsDTO } from '@/records/member';

/** The value of the card's codes: the card's number, or the member's while no card is issued. */
export function tillNumber(loyalty: userWsDTO['loyaltyInformation'], market: string): string {
  if (!loyalty?.cardNumber) return loyalty?.memberNumber ?? '';
  return (marketFacts(market).cardNumberPrefix ?? '') + loyalty.cardNumber;
}
