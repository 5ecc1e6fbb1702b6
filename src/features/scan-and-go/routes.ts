export type GatewayResult = { cancel: true } | { cancel?: false; responseCode: string };

declare module '@/navigation/routes' {
  interface Routes {
    /** With `storeId`, from a store's link, the shopper is asked instead of scanning the store. */
    search_searchAndGo: { storeId: string; followedAt: number } | undefined;
    CheckoutSagPaymentGateway: {
      paymentMethod: string;
      url: string;
      /** The form for the gateway, URL-encoded. */
      body: string;
      /** Called once with the result of the gateway's pages. */
      successHandler: (result: GatewayResult) => void;
      /** Called instead when the shopper leaves the screen before that. */
      backHandler: () => void;
      /** Whether the payment is still to be made: undefined when nobody knows. Otherwise the page below shows its end. */
      isStillToPay: () => Promise<boolean | undefined>;
    };
  }
}
