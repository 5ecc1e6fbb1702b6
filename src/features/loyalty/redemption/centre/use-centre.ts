import { useEffect, useReducer, useState } from 'react';
import { AppState } from 'react-native';
import { AppEvents } from '@/alerts/app-events';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { useLoad } from '@/ui/states/page-load';
import { loadAdvertisements, loadTopTen, searchRewards } from '../requests';
import { ALREADY_REDEEMED } from '../reward-rules';
import { RewardList } from './reward-list';

/** The top ten are loaded in every market: they also mark tiles as hot. */
async function loadFeatured() {
  const codes = await loadTopTen();
  if (codes.length === 0 || !BuConfigFlags.isShowRedemptionFeaturedOffer()) return [];
  return (await searchRewards(`:${codes.map((code) => `:code:BP_${code}`).join('')}`)).products ?? [];
}

/** Opens, once, a product that was stored for the centre. */
async function openPendingProduct(): Promise<void> {
  const keys = [StorageKey.REDEM_PDP_PRODUCT_CODE, StorageKey.REDEM_PDP_VARIANT_CODE];
  const [productCode, variantCode] = await Promise.all(keys.map((key) => LocalStorage.getItem(key)));
  await Promise.all(keys.map((key) => LocalStorage.saveItem(key, '')));
  if (productCode && variantCode) NavigationService.push('RedemptionCentreDetail', { productCode, variantCode });
}

/** All data of the redemption centre. It reloads when a product turns out to be used up for the member. */
export function useCentre() {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [list] = useState(() => new RewardList(redraw));
  const advertisements = useLoad(loadAdvertisements);
  const featured = useLoad(loadFeatured);

  useEffect(() => {
    list.load();
    openPendingProduct();
    const foreground = AppState.addEventListener('change', (state) => state === 'active' && openPendingProduct());
    const listener = AppEvents.addEventListener(ALREADY_REDEEMED, () => {
      list.load();
      featured.reload();
      advertisements.reload();
    });
    return () => {
      foreground.remove();
      AppEvents.removeEventListener(listener);
    };
  }, [list, featured, advertisements]);

  return { list, advertisements, featured };
}
