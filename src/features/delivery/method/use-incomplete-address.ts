import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { MarketHelper } from '@/config/market-helper';
import type { CartWsDTO } from '@/records/cart';
import { CartSelectors } from '@/store/cart-selectors';
import { storeState } from '@/store/current-store';
import { useLoad } from '@/ui/states/page-load';
import { readExpressData } from '../express/home/express-data';
import { loadOptions } from './field-options';
import { type IncompleteAddress, incompleteAddressOf } from './incomplete-address';

/** Whether the market lets express orders start with only an area. */
export const takesIncompleteAddresses = (): boolean =>
  CartSelectors.showFD(storeState()) && MarketHelper.isSupportNonCompleteFDAddress();

async function loadIncompleteAddress({ pickupStore }: CartWsDTO): Promise<IncompleteAddress> {
  const market = storeState().store.region;
  const choice = await readExpressData();
  if (!choice || marketFacts(market).postalCodeOf !== 'nothing')
    return incompleteAddressOf(market, choice, pickupStore);
  const { ADDRESS = {} } = BuConfigFlags._getBuConfigList();
  const areas = await loadOptions(ADDRESS.EXPRESS_DELIVERY_PICKER_1 ?? '');
  const districts = await loadOptions(ADDRESS.EXPRESS_DELIVERY_PICKER_2 ?? '');
  return incompleteAddressOf(market, choice, pickupStore, { areas, districts });
}

/** Undefined unless the cart is for an area only; an empty record while that area is unknown. */
export function useIncompleteAddress(cart: CartWsDTO): IncompleteAddress | undefined {
  const isIncomplete = takesIncompleteAddresses() && MarketHelper.isUsingNonCompleteExpressDeliveryAddress();
  const { data } = useLoad(async () => (isIncomplete ? loadIncompleteAddress(cart) : {}), String(isIncomplete));
  return isIncomplete ? (data ?? {}) : undefined;
}
