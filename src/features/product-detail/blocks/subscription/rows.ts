import { lazy } from 'react';
import type { Rows } from '../../layout/row-order';

export const subscriptionRows: Rows = {
  subscription: {
    Block: lazy(() => import('./SubscriptionModule').then((file) => ({ default: file.SubscriptionModule }))),
    when: ({ setting }) => setting.isSubscribe,
  },
  subscriptionOffers: {
    Block: lazy(() =>
      import('./SubscriptionOffersModule').then((file) => ({ default: file.SubscriptionOffersModule })),
    ),
    when: ({ setting, extras }) => setting.isSubscribe && Boolean(extras.subscriptionOffersHtml),
  },
};
