import { marketFacts } from '@/config/market-facts';
import type { CartWsDTO } from '@/records/cart';
import { getCurrentDeliveryMode, isExpressDeliveryMethod } from '@/rules/bag/delivery-class';
import { getCountryCodeWith } from '@/rules/bag/delivery-modes';
import { CartSelectors } from '@/store/cart-selectors';
import type { RootState } from '@/store/root-reducer';

interface Options {
  /** The standard bag must not keep an express delivery. */
  resetStandardModeDelivery?: boolean;
  selectedPickUpStore?: { name?: string } | null;
}

const ordinaryModes: Partial<Record<string, string>> = { CC: 'PickupDelivery', HD: 'HomeDelivery' };

/** The delivery that must be set again after all carts were loaded, if any. */
export function deliveryToRestore(state: RootState, carts: CartWsDTO[], options: Options) {
  const bagFor = (usage: CartWsDTO['cartUsage']) => carts.find((cart) => cart.cartUsage === usage);
  const standard = bagFor('STANDARD');
  // The carts have just been loaded.
  const withoutReload = { callCurrentCartOnly: false, skipGetAllCart: true };

  if (options.resetStandardModeDelivery && isExpressDeliveryMethod(standard?.deliveryMode)) {
    const deliveryModeId = ordinaryModes[getCurrentDeliveryMode(standard)];
    return deliveryModeId && { cartId: standard?.code ?? '', deliveryModeId, ...withoutReload };
  }

  if (!marketFacts(state.store.region).losesOrderCountry) return undefined;
  const isExpress = CartSelectors.expressMode(state) && CartSelectors.regionSupportExpress(state);
  const current = (isExpress && bagFor('EXPRESS')) || standard;
  if (!current?.orderCountry?.isocode || !current.deliveryMode) return undefined;
  const { code } = current.deliveryMode;
  const orderCountry = getCountryCodeWith(code, state.delivery.allDeliveryModes);
  if (!orderCountry) return undefined;
  // The bag's screen may still know the store from before the last choice.
  const storeId = (current.pickupStore ?? options.selectedPickUpStore)?.name ?? null;
  return { cartId: current.code ?? '', deliveryModeId: code, orderCountry, storeId, ...withoutReload };
}
