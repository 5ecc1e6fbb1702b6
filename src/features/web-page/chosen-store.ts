import { returnToBag } from '@/flows/return-to-bag';
import { showFailure } from '@/flows/show-failure';
import { getSetDeliveryModeCode, getSetDeliveryModeZone } from '@/rules/bag/delivery-modes';
import { dispatch } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';

/** The bag that is to be sent to a convenience store. */
export interface StorePickup {
  cartId?: string;
  orderCountry?: string;
  deliveryModesListResponse?: Parameters<typeof getSetDeliveryModeCode>[1];
}

const returns = ['retrieve.aspx', '/getSelectedCvsCode', '/storePickUp', '/storePickup'];

/** The store that was chosen on the partner's page, when the page has returned with one. */
export function chosenStore(address: string): string | undefined {
  if (!returns.some((mark) => address.includes(mark))) return undefined;
  const query = new URLSearchParams(/\?([^#]*)/.exec(address)?.[1]);
  return query.get('cvsspot') || query.get('name') || undefined;
}

/** Sets the store on the bag. After a failure the shopper is told and may choose again. */
export function deliverToStore(storeId: string, pickup: StorePickup, onFailure: () => void): void {
  const { cartId, orderCountry, deliveryModesListResponse: modes } = pickup;
  const payload = {
    cartId,
    orderCountry,
    deliveryModeId: getSetDeliveryModeCode('CVS_PICKUP', modes),
    callCurrentCartOnly: false,
    skipGetAllCart: true,
    storeId,
    zone: getSetDeliveryModeZone('CVS_PICKUP', modes),
  };
  const failed = (error: unknown) => {
    onFailure();
    showFailure(error);
  };
  dispatch(DeliveryActions.setDeliveryMode(payload, returnToBag, failed));
}
