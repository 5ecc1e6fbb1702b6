import type { Call, Calls } from '../call';
import { notFound } from '../refusal';
import { pathTo } from '../shop/categories';
import { flashPriceRecord, flashSessions } from '../shop/prices';
import { multiBuyTiers, promotionsOf, stampPeriods, targetedPromotions } from '../shop/product-offers';
import { productRecord, stockRecord } from '../shop/product-record';
import { findVariant, products, suppliers, type Variant } from '../shop/products';
import { storesOf } from '../shop/stores';
import { offers } from '../shop/texts';

export function variantOf(code: string | undefined): Variant {
  const variant = findVariant(code);
  if (!variant) throw notFound('Product');
  return variant;
}

const named = (call: Call) => variantOf(call.path.productCode);

const deliveryNotes = {
  HOME: [
    'Home delivery in 2 to 4 days',
    '2至4日內送貨上門',
    'จัดส่งถึงบ้านใน 2-4 วัน',
    'Dikirim dalam 2-4 hari',
    'Giao hàng trong 2-4 ngày',
  ],
  PICKUP_IN_STORE: [
    'Collect in store from tomorrow',
    '最快明日於分店取貨',
    'รับที่ร้านได้ตั้งแต่พรุ่งนี้',
    'Ambil di toko mulai besok',
    'Nhận tại cửa hàng từ ngày mai',
  ],
  HOME_EXPRESS: [
    'Express delivery in 2 hours',
    '2小時快速送達',
    'จัดส่งด่วนใน 2 ชั่วโมง',
    'Kirim cepat dalam 2 jam',
    'Giao nhanh trong 2 giờ',
  ],
} as const;

function crossSelling(call: Call) {
  const { product } = named(call);
  const others = products.filter((one) => one !== product && one.kind.category.parent === product.kind.category.parent);
  const wanted = Number(call.query.maxProductCount) || 4;
  return { products: others.slice(0, wanted).map((one) => productRecord(call, one.variants[0], true)) };
}

export const productCalls: Calls = {
  productDetailAPI: (call) => productRecord(call, named(call), /^bp_/i.test(call.path.productCode ?? '')),
  productStocklevelstatusApi: (call) => stockRecord(call, named(call)),
  getProductStockLevelByStoreId: (call) => stockRecord(call, named(call)),
  getProductStocklevelstatusApi: (call) => stockRecord(call, named(call)),
  productStockAvailability(call) {
    const { stockLevelStatus } = stockRecord(call, named(call));
    return {
      stores: storesOf(call.market.id).map((store, at) => ({
        name: store.name,
        displayName: store.name,
        ovraStoreNumber: store.code,
        stockInfo: { stockLevelStatus: at % 3 === 2 ? 'outOfStock' : stockLevelStatus },
      })),
    };
  },
  productDetailPromotionTagsAPI: (call) => ({ ovraPromotions: promotionsOf(call, named(call).product) }),
  productDetailPaymentDeliveryAPI: ({ text, origin, market }) =>
    Object.entries(deliveryNotes)
      .filter(([key]) => market.express || key !== 'HOME_EXPRESS')
      .map(([mapToKey, note], sequence) => ({
        mapToKey,
        mapTo: { HOME: 'Home delivery', PICKUP_IN_STORE: 'Click and collect', HOME_EXPRESS: 'Express delivery' }[
          mapToKey
        ],
        title: text(note),
        displayText: text(note),
        image: `${origin}/medias/delivery/${mapToKey}.svg`,
        sequence,
      })),
  productMuiltBuyAPI: (call) => ({ ovraMultiBuyPromotionList: multiBuyTiers(call, named(call)) }),
  productDetailRedemptionAPI: () => ({ products: [] }),
  productEstampDetailAPI: (call) => stampPeriods(call, named(call).product),
  getVirtualProductTnc: () => ({}),
  targetpromotions: (call) => ({ ovraPromotions: targetedPromotions(call, named(call).product) }),
  productDetailProductCrosssellingAPI: crossSelling,
  getProductCrosssellingApi: crossSelling,
  getProductCodeBreadcrumbApi: (call) => ({
    breadcrumbs: pathTo(named(call).product.kind.category).map(({ code, name }) => ({
      categoryCode: code,
      name: call.text(name),
      url: `/lc/${code}`,
    })),
  }),
  getSupplierDetail({ path }) {
    const supplier = suppliers[path.supplierCode as keyof typeof suppliers];
    if (!supplier) throw notFound('Supplier');
    return { code: path.supplierCode, name: supplier.name, deliveryDays: supplier.days };
  },

  getFlashSaleByProduct(call) {
    const variant = named(call);
    return flashPriceRecord(variant.product, variant, call.market, call.shop.now()) ?? {};
  },
  getFlashsalesApi(call) {
    const sessions = flashSessions(call.shop.now());
    const wanted = Number(call.query.numberOfRecord) || 5;
    return {
      ovraFlashSales: (['running', 'coming'] as const).slice(0, wanted).map((state) => ({
        ...sessions[state],
        name: call.text(offers.flashSale ?? ['', '', '', '', '']),
        products: products
          .filter(({ flashSale }) => flashSale === state)
          .map((product) => productRecord(call, product.variants[0], true)),
      })),
    };
  },
};
