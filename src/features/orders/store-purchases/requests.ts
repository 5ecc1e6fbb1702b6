import { reportAddedToBag } from '@/analytics/bag-additions';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { asList } from '@/basics/as-list';
import { addWithoutPage, BagRequests, lineInBag, settleBagChange } from '@/features/product-lists';
import type { ProductWsDTO } from '@/records/product';
import type { StoreOrderProduct } from '@/records/product-page';
import type { StoreOrder } from '@/records/purchases';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import { OrderHistoryActions } from '@/store/order-history/actions';
import { OrderReviewActions } from '@/store/order-review/actions';
import { PdpActions } from '@/store/pdp/actions';
import { rangeOf } from './months';

export async function loadMonth(month: string): Promise<StoreOrder[]> {
  const answer = await ask((done, failed) => OrderHistoryActions.getStoreOrderHistory(rangeOf(month), done, failed));
  return asList(answer?.orderHistory);
}

/** The online shop's records of the sold lines, in their order. */
export function lookUpProducts({ orders }: StoreOrder): Promise<StoreOrderProduct[]> {
  const productCode = asList(orders).map(({ productNumber = '' }) => productNumber);
  return ask((onSuccess) => PdpActions.getPhyStoreProductDetail({ productCode, fields: 'DEFAULT', onSuccess }));
}

export async function loadReviewedCodes(): Promise<string[]> {
  const answer = await ask((onSuccess, onFailure) =>
    OrderReviewActions.getCustomerReviewed({ isReviewed: true, page: 0, onSuccess, onFailure }),
  );
  return asList(answer?.reviews).flatMap(({ product }) => product?.code ?? []);
}

const setQuantity = (product: ProductWsDTO, quantity: number): Promise<boolean> =>
  BagRequests.inTurn(async () => {
    const line = lineInBag(currentStore.state(), product);
    const held = line?.quantity ?? 0;
    if (quantity === held) return true;
    if (quantity > held) FaEventLog.sendFAEventLog(FaEventName.ADD_TO_CART, { is_from_product_recommendation: true });
    const change = line && quantity < held ? BagRequests.set(line, quantity) : BagRequests.raise(product, quantity);
    return settleBagChange(await change, ({ quantity: now = quantity }) =>
      reportAddedToBag({ item: ProductUtils.getAnalyticsParameters(product), quantity: now - held }),
    );
  });

/** Sets the quantity of the product in the bag. Returns whether that worked. */
export function changeBag(product: ProductWsDTO, quantity: number): Promise<boolean> {
  const held = lineInBag(currentStore.state(), product)?.quantity ?? 0;
  const change = () => setQuantity(product, quantity);
  return quantity > held ? addWithoutPage(product, held, change) : change();
}
