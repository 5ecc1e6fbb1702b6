import type { Call, Calls } from '../call';
import { notFound } from '../refusal';
import { pathTo } from '../shop/categories';
import { deliveryNotes } from '../shop/delivery-notes';
import { detailText } from '../shop/detail-texts';
import { flashPriceRecord } from '../shop/prices';
import { detailFields } from '../shop/product-details';
import { multiBuyTiers, promotionsOf, stampPeriods, targetedPromotions } from '../shop/product-offers';
import { productRecord, stockRecord } from '../shop/product-record';
import { findVariant, products, suppliers, type Variant } from '../shop/products';
import { relatedProducts } from '../shop/related-products';
import { shownName, storesOf } from '../shop/stores';
import { redemptionTerms } from './rewards/redemption-centre';

export function variantOf(code: string | undefined): Variant {
  const variant = findVariant(code);
  if (!variant) throw notFound('Product');
  return variant;
}

const named = (call: Call) => variantOf(call.path.productCode);

function crossSelling(call: Call) {
  const others = relatedProducts(named(call).product).more;
  const wanted = Number(call.query.maxProductCount) || 4;
  return { products: others.slice(0, wanted).map((one) => productRecord(call, one.variants[0], true)) };
}

/** With a shampoo or a conditioner, other hair care that is marked down. */
function redemptionOffers(call: Call) {
  const { kind, department } = named(call).product;
  const hasOffers = ['shampoo', 'conditioner'].includes(kind.category.code);
  const offered = products.filter(
    (one) => hasOffers && one.kind !== kind && one.department === department && one.markdown > 0,
  );
  return { products: offered.map((one) => productRecord(call, one.variants[0])) };
}

export const productCalls = {
  productDetailAPI(call) {
    const variant = named(call);
    const { isGift, isSample } = variant.product.traits;
    return {
      ...productRecord(call, variant, /^bp_/i.test(call.path.productCode ?? '')),
      ...detailFields(call, variant),
      isFreeGift: Boolean(isGift || isSample),
    };
  },
  productStocklevelstatusApi: (call) => stockRecord(call, named(call)),
  getProductStockLevelByStoreId: (call) => stockRecord(call, named(call)),
  getProductStocklevelstatusApi: (call) => stockRecord(call, named(call)),
  productStockAvailability(call) {
    const { stockLevelStatus } = stockRecord(call, named(call));
    return {
      stores: storesOf(call.market.id).map((store, at) => ({
        name: store.name,
        displayName: shownName(store, call.language),
        ovraStoreNumber: store.code,
        stockInfo: { stockLevelStatus: at % 3 === 2 ? 'outOfStock' : stockLevelStatus },
      })),
    };
  },
  productDetailPromotionTagsAPI: (call) => ({ ovraPromotions: promotionsOf(call, named(call).product) }),
  productDetailPaymentDeliveryAPI: deliveryNotes,
  productMuiltBuyAPI: (call) => ({ ovraMultiBuyPromotionList: multiBuyTiers(call, named(call)) }),
  productDetailRedemptionAPI: redemptionOffers,
  productEstampDetailAPI: (call) => stampPeriods(call, named(call).product),
  getVirtualProductTnc: (call) => ({
    virtualProductTNCs: named(call).product.traits.isVirtual
      ? [{ title: detailText(call, 'terms'), content: detailText(call, 'virtual') }]
      : redemptionTerms(call, named(call).product),
  }),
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
  getSupplierDetail(call) {
    const { path } = call;
    const supplier = suppliers[path.supplierCode as keyof typeof suppliers];
    if (!supplier) throw notFound('Supplier');
    const deliveryTimeRemark = `<ul><li>${detailText(call, 'remark', { days: supplier.days })}</li></ul>`;
    return { deliveryTimeRemark };
  },

  getFlashSaleByProduct(call) {
    const variant = named(call);
    return flashPriceRecord(variant.product, variant, call.market, call.shop) ?? {};
  },
} satisfies Calls;
