import type { TessapassRegion } from '@/records/store';
import type { MarketId } from './markets';
import { storesOf } from './stores';

const messages = {
  en: { title: 'Tolvary is just around the corner', message: 'Drop in and see what is on offer today.' },
  zh_TW: { title: 'Tolvary 就在您附近', message: '進來看看今天的優惠吧。' },
  th: { title: 'Tolvary อยู่ใกล้คุณแล้ว', message: 'แวะมาดูโปรโมชันของวันนี้กัน' },
};

export const hasStoreAreas = (market: MarketId) => market === 'tvytw' || market === 'tvyth';

/** The areas with a greeting: within 300 metres of the market's first two stores. */
export const storeAreas = (market: MarketId): TessapassRegion[] =>
  (hasStoreAreas(market) ? storesOf(market).slice(0, 2) : []).map(({ code, latitude, longitude }) => ({
    id: code,
    latitude,
    longitude,
    radius: 300,
    messages,
  }));
