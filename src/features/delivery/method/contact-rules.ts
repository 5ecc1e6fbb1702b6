import type { CheckoutPage } from '@/features/checkout';
import { isMacauCCE } from '@/rules/bag/delivery-class';
import { checkCCFormSubmit } from '@/rules/bag/pickup-form';

/** The code of what is wrong with the number; the empty text where there are no words for it; nothing when it is right. */
export function mobileFault(
  { cart, CCFormInfoResponse }: Pick<CheckoutPage, 'cart' | 'CCFormInfoResponse'>,
  market: string,
  number: string,
  countryCode: string,
): string | undefined {
  if (isMacauCCE(cart)) return undefined;
  const code = checkCCFormSubmit(number, countryCode, CCFormInfoResponse, 'mobileNumber');
  return code || (market === 'tvyhk' && number.length !== 8 ? '' : undefined);
}
