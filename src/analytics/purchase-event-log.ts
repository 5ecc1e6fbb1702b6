import { facebookEvents, type SocialParameters } from '@/platform/facebook-events';

/** The social network's own purchase event, separate from its other events. `bagParameters` makes the parameters. */
export const PurchaseEventLog = {
  async sendPurchaseLog(amount: number, currencyCode: string, parameters: SocialParameters): Promise<void> {
    facebookEvents.logPurchase(amount, currencyCode, parameters);
  },
};
