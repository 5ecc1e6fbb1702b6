import type { Call } from '../../call';
import { pathTo } from '../../shop/categories';
import { isDevice } from '../../shop/kinds';
import { inLanguage, type LanguageCode, languagesOf, type Text } from '../../shop/languages';
import { currentPrice, pricesOf, runningSale } from '../../shop/prices';
import { promotionOf } from '../../shop/product-record';
import type { Product } from '../../shop/products';
import { storesOf } from '../../shop/stores';
import { offers } from '../../shop/texts';
import { keywordsOf } from '../keywords';
import { findProducts, textOf } from '../search';
import type { Entry, Index } from './engine';

/** Markets with Thai, Indonesian or Vietnamese besides English have each text once for each language: `name_th`. */
function fieldLanguages({ market, language }: Call): [suffix: string, language: LanguageCode][] {
  if (!['tvyth', 'tvyid', 'tvyvn'].includes(market.id)) return [['', language]];
  return [['', 'en'], ...languagesOf(market.id).map(({ plain }): [string, LanguageCode] => [`_${plain}`, plain])];
}

const inEachLanguage = (call: Call, fields: (say: (text: Text) => string) => Record<string, unknown>) =>
  Object.fromEntries(
    fieldLanguages(call).flatMap(([suffix, language]) =>
      Object.entries(fields((text) => inLanguage(text, language))).map(([name, value]) => [name + suffix, value]),
    ),
  );

const groupOf = ({ kind: { category } }: Product): Text => (pathTo(category)[1] ?? category).name;

function productEntry(call: Call, product: Product): Entry {
  const { market, shop, origin } = call;
  const { brand, kind, traits, variants } = product;
  const [variant] = variants;
  const { regular } = pricesOf(variant, market);
  const price = currentPrice(variant, market, runningSale(shop));
  const isInStock = shop.limitOf(variant) > 0;
  const offer = offers[promotionOf(call, variant) ?? ''];
  // Suppliers' products are in no store.
  const stores = traits.supplier ? [] : storesOf(market.id).map(({ code }) => `store${code}`);
  const stock = stores.map((store) => `${store}|${isInStock ? 'inStock' : 'outOfStock'}`);
  const record = {
    objectID: variant.code,
    id: variant.code,
    ...inEachLanguage(call, (say) => ({
      name: say(product.name),
      brand: brand.name,
      category: say(kind.category.name),
      category_lv1: say(groupOf(product)),
      promo: offer && say(offer),
      latestTrends: brand.origin || undefined,
    })),
    image1: `${origin}/medias/products/${variant.code}-front.svg`,
    price,
    price_value: price,
    oldprice: `${regular} ${market.currency}`,
    formatted_oldPrice: call.price(regular).formattedValue,
    availability: isInStock ? 'In Stock' : 'Out of Stock',
    ccWarehouse: stock.join(','),
    storepickupallowed: !traits.supplier,
    avg_rating: Math.round(product.rating),
    colorCode: variants.flatMap(({ shade }) => (shade ? `${shade.hex}|${call.text(shade.name)}` : [])),
    prescription: Boolean(traits.prescription),
    refillPack: Boolean(traits.refill),
    refillPackType: traits.refill ? 'refill' : undefined,
    cleanBeauty: brand.cleanBeauty,
    organic: brand.cleanBeauty && !isDevice(kind),
    halal: Boolean(traits.halal),
  };
  const tokens = [variant.code, ...stores, ...stock].map((token) => token.toLowerCase());
  return { record, text: textOf(product, market.id), tokens };
}

export const productIndex = (call: Call, sort: string): Index => ({
  entries: findProducts('', call, sort).found.map((product) => productEntry(call, product)),
  highlighted: fieldLanguages(call).flatMap(([suffix]) => [`name${suffix}`, `brand${suffix}`]),
});

/** The app also searches these two with the token of the express store, which only products have. */
const optionalWords = /^store\w/;

/** Frequent searches, each with the category with the most results in the index `source`. */
export function suggestionIndex(call: Call, source: string): Index {
  const entries = [...keywordsOf(call, findProducts('', call).found)].map(([query, product]) => {
    const exact_matches = inEachLanguage(call, (say) => ({ category_lv1: [{ value: say(groupOf(product)) }] }));
    return { record: { objectID: query, query, [source]: { facets: { exact_matches } } }, text: query.toLowerCase() };
  });
  return { entries, highlighted: ['query'], optionalWords };
}

const helpPages: [path: string, title: Text][] = [
  [
    '/faq',
    [
      'Delivery and returns',
      '送貨及退貨',
      'การจัดส่งและการคืนสินค้า',
      'Pengiriman dan pengembalian',
      'Giao hàng và đổi trả',
    ],
  ],
  ['/blog/1', ['How to choose a serum', '如何挑選精華', 'วิธีเลือกเซรั่ม', 'Cara memilih serum', 'Cách chọn serum']],
];

export function helpIndex({ origin, text }: Call): Index {
  const entries = helpPages.map(([path, title]) => ({
    record: { objectID: path, Title: text(title), Url: origin + path },
    text: title.join(' ').toLowerCase(),
  }));
  return { entries, highlighted: ['Title'], optionalWords };
}
