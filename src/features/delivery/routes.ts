import type { CurrentDeliveryMode, ZoneDeliveryModeValue } from '@/records/cart';

/** In Malaysia: the option that was pressed in the bag. */
type DeliveryChoiceParams = { item?: ZoneDeliveryModeValue; comeFrom?: 'Checkout' } | undefined;

interface AddressListParams {
  isBillingAddress?: boolean;
  /** "CheckoutMain" selects the checkout's own address forms. */
  comeFrom?: string;
  /** The list in the store is up to date. */
  skipGetAddress?: boolean;
  /** Called once the address is on the cart. */
  setRefreshDeliveryOption?(isAllowed: boolean): void;
}

declare module '@/navigation/routes' {
  interface Routes {
    /** `selectedTabIndex` 0 is home delivery, 1 store pickup. */
    SelectAddress: { isCheckout?: boolean; isHomePageCall?: boolean; selectedTabIndex?: number } | undefined;
    CheckoutTimeslot: {
      deliverySlotId?: string;
      setDeliverySlotId?(id: string): void;
      currentDeliveryMode?: CurrentDeliveryMode;
    };
    CheckoutDelivery: DeliveryChoiceParams;
    CheckoutStandardDelivery: DeliveryChoiceParams;
    CheckoutAddressList: AddressListParams | undefined;
    CheckoutSubscriptionTimeTable: undefined;
    CheckoutClickCollectStoreLocator: undefined;
    CheckoutClickCollectFilter: undefined;
  }
}
