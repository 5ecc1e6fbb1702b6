import type { BuConfig } from '@/records/app-config';
import { currentStore } from '@/store/current-store';
import { fakeStore } from './fake-store';

interface Given {
  language?: string;
  /** The market's configuration. */
  config?: BuConfig;
  /** More slices, or more of those that are there. */
  app?: object;
  cart?: object;
  [slice: string]: unknown;
}

/** Sets the store, as far as the rules read it. */
export function inMarket(region: string, { language = 'en-HK', config = {}, app, cart, ...slices }: Given = {}): void {
  const state = {
    store: { region, language },
    app: { buConfigList: { [region]: config }, appMsgList: [], ...app },
    cart: { isExpressMode: false, cart: {}, ...cart },
    ...slices,
  } as object;
  currentStore.keep(fakeStore(state));
}
