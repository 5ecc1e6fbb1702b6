import { marketFacts } from '@/config/market-facts';
import type { MemberAddress } from '@/records/address';

export interface ExpressSituation {
  /** The cart's delivery mode is an express one. */
  isExpressDelivery: boolean;
  /** The cart is the express bag. */
  isExpressMode: boolean;
  showFD: boolean;
  regionSupportExpress: boolean;
  market: string;
  orderCountry?: string;
}

/** How express delivery applies to one address of the list. The hint is a code of the message catalogue. */
export function expressAvailability(address: MemberAddress, situation: ExpressSituation) {
  const { isExpressDelivery, isExpressMode, showFD, regionSupportExpress, market, orderCountry } = situation;
  const isSupported = Boolean(address.isHomeExpressDeliverySupported);
  const lacksPostalCode =
    isExpressDelivery && showFD && isSupported && marketFacts(market).expressNeedsPostalCode && !address.postalCode;
  const country = address.country?.isocode;
  const fitsCountry = orderCountry && country ? orderCountry.includes(country) : !lacksPostalCode;

  const isBoundToExpress = isExpressDelivery && isExpressMode;
  const isDimmed = isBoundToExpress && !(isSupported && regionSupportExpress);
  const hint = lacksPostalCode ? 'CHECKOUT_NO_POSTCODE_DELIVERY_DESC' : 'CHECKOUT_FAST_DELIVERY_DESC';
  return {
    isSelectable: !isBoundToExpress || (!isDimmed && fitsCountry),
    isDimmed,
    hint: showFD && isSupported ? hint : undefined,
  };
}
