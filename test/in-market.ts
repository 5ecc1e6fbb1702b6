import type { BuConfig } from '@/records/app-config';
import { currentStore } from '@/store/current-store';
import { fakeStore } from './fake-store';

interface Given {
  language?: string;
  /** The market's configuration. */
  config?: BuConfig;
  /** Further slices, or further fields of those that are set here. */
  app?: object;
  cart?: object;
  [slice: string]: unknown;
}

/** Sets the parts of the store that the rules read. */
export function inMarket(region: string, { language = 'en-HK', config = {}, app, cart, ...slices }: Given = {}): void {
  const state = {
    store: { region, language },
    app: { buConfigList: { [region]: config }, appMsgList: [], ...app },
    cart: { isExpressMode: false, cart: {}, ...cart },
    ...slices,
  } as object;
  currentStore.keep(fakeStore(state));
}
