import type { Receipt, StoreOrder } from '@/records/purchases';
import { Bare, type Call, type Calls } from '../call';
import { signedIn } from '../owner';
import { Refusal } from '../refusal';
import { dateText, type Text } from '../shop/languages';
import { isoTime, pricesOf } from '../shop/prices';
import { products } from '../shop/products';
import { shownName, storesOf } from '../shop/stores';
import { isLongCardHolder } from '../state/members';

/** Sold at the till only: the online shop does not know its code. */
const carrierBag: Text = ['Carrier bag', '購物袋', 'ถุงหิ้ว', 'Tas belanja', 'Túi đựng hàng'];
const RECEIPTS_A_PAGE = 10;

/**
 * A till identifies a member by the card. Old card holders shopped on the 1st and the 14th of each of the last 18
 * months.
 */
function purchasesOf(call: Call) {
  if (!isLongCardHolder(signedIn(call))) return [];
  const now = call.shop.now();
  const stores = storesOf(call.market.id).map((store) => shownName(store, call.language));
  const visits = Array.from({ length: 36 }, (_, at) => ({
    at,
    time: Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - Math.floor(at / 2), at % 2 ? 1 : 14, 10),
  }));
  return visits
    .filter(({ time }) => time <= now.getTime())
    .map(({ at, time }) => ({
      code: `S${isoTime(time).slice(0, 10).replaceAll('-', '')}`,
      time,
      storeName: stores[at % stores.length],
      hasBag: at % 2 === 1,
      lines: [0, 1].flatMap((line) => {
        const variant = products[(at * 5 + line * 11) % products.length]?.variants[0];
        return variant ? [{ variant, quantity: line + 1 }] : [];
      }),
    }));
}

function readDate(text = ''): number {
  const [, month, day, year] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text) ?? [];
  if (!year) throw new Refusal('E400', 'Dates are written MM/DD/YYYY');
  return Date.UTC(Number(year), Number(month) - 1, Number(day));
}

export const storePurchaseCalls = {
  getStoreOrderHistoryApi(call): { orderHistory: StoreOrder[] } {
    const [start, end] = [readDate(call.query.startDate), readDate(call.query.endDate)];
    const bought = purchasesOf(call).filter(({ time }) => time >= start && time < end);
    return {
      orderHistory: bought.map(({ code, time, storeName, lines, hasBag }) => ({
        code,
        salesDate: isoTime(time),
        storeName,
        orders: [
          ...lines.map(({ variant, quantity }) => ({
            productNumber: variant.code,
            productName: call.text(variant.product.name),
            productQuantity: quantity,
          })),
          ...(hasBag ? [{ productNumber: '100001', productName: call.text(carrierBag), productQuantity: 1 }] : []),
        ],
      })),
    };
  },

  /** Pages count from 1. */
  getDigitalReceiptApi(call) {
    const page = Math.max(1, Number(call.query.currentPage) || 1);
    const bought = call.member ? purchasesOf(call).slice((page - 1) * RECEIPTS_A_PAGE, page * RECEIPTS_A_PAGE) : [];
    const DRInfos = bought.map(({ code, time, storeName, lines }): Receipt => {
      const amounts = lines.map(({ variant, quantity }) => pricesOf(variant, call.market).selling * quantity);
      const contents = lines.map(({ variant, quantity }) => `${variant.code}x${quantity}`).join();
      return {
        URL: `${call.origin}/receipts/${code}?market=${call.market.id}&lines=${contents}`,
        displayTransDate: dateText(time, call.language),
        brand: 'Tolvary',
        storeName,
        displaySalesAmt: call.price(amounts.reduce((sum, amount) => sum + amount, 0)),
      };
    });
    return new Bare({ DRInfos });
  },

  patchDigitalReceiptFlagApi(call) {
    const member = signedIn(call);
    if (!member.number) throw new Refusal('E141005', 'Digital receipts need a member card');
    member.wantsDigitalReceipts = call.body.preferencesInformation?.digitalReceiptFlag === true;
    return {};
  },
} satisfies Calls;

const howItWorks: Text = ['Digital receipts', '電子收據', 'ใบเสร็จดิจิทัล', 'Struk digital', 'Hóa đơn điện tử'];

/** The page that explains digital receipts. */
export const receiptStory = ({ text, origin }: Call) => ({
  id: 981,
  category: 'ACCOUNT',
  key: 'DIGITAL_RECEIPT_STORY_PAGR',
  title: text(howItWorks),
  value: `${origin}/faq`,
});
