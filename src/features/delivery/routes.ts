import type { ParamsToCome } from '@/navigation/routes';
import type { ZoneDeliveryModeValue } from '@/records/cart';

/** In Malaysia: the option that was pressed in the bag. */
type DeliveryChoiceParams = { item?: ZoneDeliveryModeValue } | undefined;

declare module '@/navigation/routes' {
  interface Routes {
    SelectAddress: { isCheckout?: boolean; isHomePageCall?: boolean } | undefined;
    CheckoutTimeslot: ParamsToCome;
    CheckoutDelivery: DeliveryChoiceParams;
    CheckoutStandardDelivery: DeliveryChoiceParams;
    CheckoutAddressList: ParamsToCome;
    CheckoutSubscriptionTimeTable: undefined;
    CheckoutClickCollectStoreLocator: ParamsToCome;
    CheckoutClickCollectFilter: ParamsToCome;
  }
}
