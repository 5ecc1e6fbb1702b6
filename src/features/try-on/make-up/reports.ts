import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { FaTracker } from '@/analytics/fa-tracker';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { tintlyLogger } from '@/analytics/tintly-logger';
import type { ProductWsDTO } from '@/records/product';
import type { HotLookRecord, TryOnProduct } from '@/records/try-on';
import { ProductUtils } from '@/rules/product/product-utils';
import { type SlotType, slotOf } from './effects';

/** The road on which the shopper came to a product. Each has events of its own. */
export type Road = 'AR' | 'AR_PICKER' | 'AR_SNAP';

export const report = FaEventLog.sendModifaceCustomEventLog;

const parametersOf = (product: TryOnProduct) =>
  FaTracker.getSelectedProductParam({
    ...product,
    brandName: product.brand,
    productName: product.name,
    color: product.color ?? product.colorHexCode,
    makeupType: slotOf(product),
  });

/** The tabs as the CRM service names them. */
const categoryNames: Record<SlotType | 'hotLooks', string> = {
  hotLooks: InsiderStringKey.arTintlyHotLooks,
  lipstick: InsiderStringKey.arTintlyLipColor,
  lipliner: InsiderStringKey.arTintlyLipLiner,
  eyeshadow: InsiderStringKey.arTintlyEyeShadow,
  eyeliner: InsiderStringKey.arTintlyEyeLiner,
  mascara: InsiderStringKey.arTintlyMascara,
  brow: InsiderStringKey.arTintlyBrow,
  blush: InsiderStringKey.arTintlyContour,
  foundation: InsiderStringKey.arTintlyFoundation,
};

export const reportCategory = (tab: SlotType | 'hotLooks') =>
  InsiderTracker.sendEvent(InsiderStringKey.arTintlyProductCategoryClick, { category_name: categoryNames[tab] });

/** The shopper leaves for the page of a product that is worn. */
export function reportOpened(isHair: boolean, product: ProductWsDTO): void {
  const { arHairPdp, arProductTryOnPdp } = InsiderStringKey;
  InsiderTracker.sendEvent(isHair ? arHairPdp : arProductTryOnPdp, {
    product_id: ProductUtils.getProductVariantCode(product),
    product_name: ProductUtils.getPDPProductName(product),
    item_brand: ProductUtils.getPDPBrandName(product),
    image_url: ProductUtils.getPDPProductCoverImage(product),
    price: ProductUtils.getPDPPriceValue(product),
  });
}

export function reportShade(product: TryOnProduct, isPicked: boolean): void {
  const { productCode = '', color: colorCode = '' } = product;
  const productType = slotOf(product) ?? '';
  const event = FaTracker.checkModifaceType(productType, isPicked);
  if (event) report(event, parametersOf(product));
  tintlyLogger.log({ event: 'AR_pdp', param: { productCode, colorCode, productType } });
}

export function reportHotLook({ lookId, lookName }: HotLookRecord, isPicked: boolean): void {
  const event = isPicked ? FaEventName.MODIFACE_AR_PICKER_HOTLOOK : FaEventName.MODIFACE_AR_HOTLOOK;
  report(event, FaTracker.getSelectedHotlookParam({ id: lookId, name: lookName }));
  tintlyLogger.log({ event: 'AR_hot_looks', param: { hotlookName: lookId } });
}

export function reportHairColour(product: TryOnProduct): void {
  report(FaEventName.MODIFACE_AR_HAIR_COLOR, parametersOf(product));
  tintlyLogger.log({ event: 'AR_hair', param: { effectName: 'full', colorCode: product.colorHexCode ?? '' } });
}

export function reportAddToBag(
  road: Road | 'AR_HAIR',
  product: TryOnProduct,
  record: ProductWsDTO | undefined,
  isExpress: boolean,
): void {
  report(FaEventName[`MODIFACE_${road}_ADD_TO_CART${isExpress ? '_EXPRESS' : ''}`], parametersOf(product));
  const param = { productCode: product.productCode ?? '', numOfItems: 1, productType: slotOf(product) ?? 'hair' };
  tintlyLogger.log({ event: 'AR_cart', param });
  InsiderTracker.addToCart(record, 'tintly');
  InsiderTracker.setMemberProfileCustomAttribute();
}

export function reportHeart(road: Road, product: TryOnProduct, wasWished: boolean, isExpress: boolean): void {
  const change = wasWished ? 'REMOVE_FROM' : 'ADD_TO';
  report(FaEventName[`MODIFACE_${road}_${change}_WISHLIST${isExpress ? '_EXPRESS' : ''}`], parametersOf(product));
}
