import type { Rows } from '../../layout/row-order';
import { SubscriptionModule } from './SubscriptionModule';
import { SubscriptionOffersModule } from './SubscriptionOffersModule';

export const subscriptionRows: Rows = {
  subscription: {
    Block: SubscriptionModule,
    when: ({ setting }) => setting.isSubscribe,
  },
  subscriptionOffers: {
    Block: SubscriptionOffersModule,
    when: ({ setting, extras }) => setting.isSubscribe && Boolean(extras.subscriptionOffersHtml),
    isLoading: ({ setting, variant, extras }) =>
      extras.subscriptionOffersHtml === undefined && setting.isSubscribe && Boolean(variant.ovraSubscriptionOffersInfo),
  },
};
