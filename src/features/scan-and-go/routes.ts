export type GatewayResult = { cancel: true } | { cancel?: false; responseCode: string };

declare module '@/navigation/routes' {
  interface Routes {
    /** With `storeId`, from a store's link, the store need not be scanned. */
    search_searchAndGo: { storeId?: string } | undefined;
    CheckoutSagPaymentGateway: {
      paymentMethod: string;
      url: string;
      /** The form for the gateway, URL-encoded. */
      body: string;
      /** Hears once how the gateway's pages ended. */
      successHandler: (result: GatewayResult) => void;
      /** Runs instead when the shopper leaves the screen before that. */
      backHandler: () => void;
    };
  }
}
