import { fetchComponent } from '@/basics/component-code';
import { fetchScreens } from '@/navigation/features';
import type { RouteName } from '@/navigation/routes';
import { loadSheet } from './choose/lazy-sheet';
import { fetchOneClickPay } from './pay/one-click/lazy';
import { providerPages } from './provider-pages';
import { loadOwnResult } from './return/return-link';

/**
 * Prefetches the code of a payment, from the choice of a way to pay to the pages that show the result. Every page that
 * orders does it: when the order is placed the connection may be gone, or a release may have replaced the files.
 */
export async function fetchPayment(...resultPages: RouteName[]): Promise<void> {
  await Promise.allSettled([
    fetchScreens(...providerPages, ...resultPages),
    fetchComponent(loadSheet),
    fetchOneClickPay(),
    loadOwnResult(),
  ]);
}
