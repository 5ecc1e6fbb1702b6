import { reportAddedToBag } from '@/analytics/bag-additions';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ProductWsDTO } from '@/records/product';
import { withoutBasePrefix } from '@/rules/product/codes';
import { ProductUtils } from '@/rules/product/product-utils';
import { commercePrice } from '@/rules/product/record-kind';
import { MemberSession } from '@/session/member-session';
import { CartActions } from '@/store/cart/actions';
import { currentStore, dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { PdpActions } from '@/store/pdp/actions';
import type { PageListener, PageSnapshot } from './types';

const memberNumber = () => (MemberSession.isLogin() ? MemberSession.getMemberNumber() : '');
const criteoPage = () => BuConfigFlags.getCriteoPageId('viewItem');
const listPrice = (product: ProductWsDTO) => commercePrice(product)?.value ?? 0;
const priceOf = (product: ProductWsDTO) => product.ovraMarkDownPrice?.value ?? listPrice(product);

/** Once for a page, before anything has loaded. */
export async function reportOpening(productCode: string | undefined): Promise<void> {
  FaEventLog.sendFAEventLog(FaEventName.SCREEN_VIEW, { page: FaEventName.PRODUCTION_DETAILS, eventLabel: productCode });
  const advertisingId = await LocalStorage.getItem(StorageKey.CURRENT_ADVERTISING_ID);
  const region = currentStore.region();
  if (advertisingId) dispatch(FormActions.submitTrackOmguk({ action: 'Product', advertisingId, region }));
}

/** The advertiser is told of the press, not of the answer. */
export function reportAddToAdvertiser(item: string, quantity: number): void {
  if (!BuConfigFlags.isFireEvents()) return;
  dispatch(CartActions.setAddToCartToCriteo({ memberNumber: memberNumber(), pageId: criteoPage(), item, quantity }));
}

export function reportAddToRecording({ page: { product }, quantity }: PageSnapshot): void {
  UxcamEvents.addToCartEvent({ name: product.name ?? '', price: priceOf(product), quantity });
}

function reportViewToAdvertiser({ page, quantity }: PageSnapshot): void {
  if (!BuConfigFlags.isFireEvents()) return;
  const item = withoutBasePrefix(page.productCode);
  const price = page.setting.isSoldout ? 0 : listPrice(page.product);
  dispatch(PdpActions.getSponsoredProductDetail(criteoPage(), item, price, memberNumber(), quantity));
}

function reportSubscription(moment: PageSnapshot): void {
  const { product } = moment.page;
  FaEventLog.sendFAEventLog(FaEventName.ADD_TO_CART_SUBSCRIPTION, {
    item_detail: product.code,
    item_name: product.name,
    item_id: product.code,
    item_quantity: moment.quantity,
    value: priceOf(product),
    price: priceOf(product),
    item_brand: product.masterBrand?.name,
  });
  reportAddToRecording(moment);
  reportAddedToBag({ item: ProductUtils.getAnalyticsParameters(product), quantity: moment.quantity });
}

export const reportToPartners: PageListener = ({ type }, moment) => {
  if (type === 'started') reportViewToAdvertiser(moment);
  if (type === 'subscribed') reportSubscription(moment);
};
