import { currentStore } from '@/store/current-store';
import { backendUrl } from './build/build-settings';

/** "hk" for the market `tvyhk`, and while there is none. */
export const sagMarketCode = (): string => currentStore.region().replace('tvy', '') || 'hk';

/** Base of the API. Each market has a host of its own: `{bu}` in the build's address stands for its code. */
export const internalDomain = (): string => `${backendUrl('scanAndGo').replace('{bu}', sagMarketCode)}/SAG/`;

/** Base of the pages. */
export const h5Domain = (): string => `${internalDomain()}sng/`;
