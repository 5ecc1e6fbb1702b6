import { marketFacts } from '@/config/market-facts';
import type { CheckoutPage } from '@/features/checkout';
import { isMacauCCE } from '@/rules/bag/delivery-class';
import { checkCCFormSubmit } from '@/rules/bag/pickup-form';

/** The message code of an invalid number; an empty text if there is no message for it; undefined when it is valid. */
export function mobileFault(
  { cart, CCFormInfoResponse }: Pick<CheckoutPage, 'cart' | 'CCFormInfoResponse'>,
  market: string,
  number: string,
  countryCode: string,
): string | undefined {
  if (isMacauCCE(cart)) return undefined;
  const code = checkCCFormSubmit(number, countryCode, CCFormInfoResponse, 'mobileNumber');
  const { pickupMobileDigits } = marketFacts(market);
  return code || (pickupMobileDigits && number.length !== pickupMobileDigits ? '' : undefined);
}
