import type { Calls } from '../../call';
import { flashSessions, type ShopClock } from '../../shop/prices';
import { products } from '../../shop/products';
import { day } from '../../state/holdings';

/** The current sale and the next one, with the codes of their products. */
export const flashSaleRecords = (clock: ShopClock) =>
  flashSessions(clock).map(({ sale, ...period }) => ({
    ...period,
    products: products.filter(({ flashSale }) => flashSale === sale).map(({ code }) => code),
  }));

export const flashSaleCalls = {
  getFlashsalesApi({ shop, query }) {
    // Yesterday's sale is still listed, as an ended one.
    const before = flashSaleRecords({ openedAt: shop.openedAt, now: () => new Date(shop.now().getTime() - day) });
    const sales = [...before.slice(0, 1), ...flashSaleRecords(shop)];
    return { ovraFlashSales: sales.slice(0, Number(query.numberOfRecord) || sales.length) };
  },
} satisfies Calls;
