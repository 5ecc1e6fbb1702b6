import type { Calls } from '../../call';
import { flashSessions } from '../../shop/prices';
import { products } from '../../shop/products';

export const flashSaleCalls: Calls = {
  getFlashsalesApi({ shop, query }) {
    const sessions = Object.entries(flashSessions(shop.now())).map(([state, session]) => ({
      ...session,
      products: products.filter(({ flashSale }) => flashSale === state).map(({ code }) => code),
    }));
    return { ovraFlashSales: sessions.slice(0, Number(query.numberOfRecord) || sessions.length) };
  },
};
