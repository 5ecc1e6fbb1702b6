import type { Calls } from '../../call';
import { flashSessions } from '../../shop/prices';
import { products } from '../../shop/products';
import { day } from '../../state/holdings';

export const flashSaleCalls: Calls = {
  getFlashsalesApi({ shop, query }) {
    const sessionsAt = (moment: number) =>
      Object.entries(flashSessions(new Date(moment))).map(([state, session]) => ({
        ...session,
        products: products.filter(({ flashSale }) => flashSale === state).map(({ code }) => code),
      }));
    const now = shop.now().getTime();
    // Yesterday's sale is still listed, as one that is over.
    const sessions = [{ ...sessionsAt(now - day)[0], code: 'FS_YESTERDAY' }, ...sessionsAt(now)];
    return { ovraFlashSales: sessions.slice(0, Number(query.numberOfRecord) || sessions.length) };
  },
};
