import type { Calls } from '../call';
import { formCalls } from '../forms/calls';
import type { KnownFields } from '../known-fields';
import { afterSalesCalls } from '../orders/after-sales';
import { boughtBeforeCalls } from '../orders/bought-before';
import { storePurchaseCalls } from '../orders/store-purchases';
import { subscriptionCalls } from '../orders/subscriptions';
import { accountCalls } from './account';
import { addressCalls } from './addresses';
import { advertisingCalls } from './advertising';
import { bagExtraCalls } from './bag-extras';
import { beautyProfileCalls } from './beauty-profile';
import { cartCalls } from './cart';
import { categoryCalls } from './categories';
import { configCalls } from './config';
import { contentCalls } from './content';
import { deliveryCalls } from './delivery';
import { foundationFinderCalls } from './foundation-finder';
import { inboxCalls } from './inbox';
import { invoiceCalls } from './invoices';
import { lastUsedCalls } from './last-used';
import { liveStreamCalls } from './live-streams';
import { orderReviewCalls } from './order-reviews';
import { orderCalls } from './orders';
import { otherCartCalls } from './other-carts';
import { paymentCalls } from './payment';
import { personalListCalls } from './personal-lists';
import { productCalls } from './product';
import { recommendationCalls } from './recommendations';
import { reviewCalls } from './reviews';
import { rewardCalls } from './rewards';
import { savedForLaterCalls } from './saved-for-later';
import { searchCalls } from './search';
import { skinAnalysisCalls } from './skin-analysis';
import { socialProofCalls } from './social-proof';
import { storeCalls } from './stores';
import { supportCalls } from './support';
import { tagServiceCalls } from './tag-service';
import { teleConsultationCalls } from './tele-consultation';
import { tryOnCalls } from './try-on';
import { walletCalls } from './wallet';
import { welcomeCalls } from './welcome';

/** The domains of the stand-in. If two contain the same call, the later one is used. */
const answers = {
  ...configCalls,
  ...welcomeCalls,
  ...contentCalls,
  ...accountCalls,
  ...addressCalls,
  ...paymentCalls,
  ...rewardCalls,
  ...walletCalls,
  ...storeCalls,
  ...tryOnCalls,
  ...teleConsultationCalls,
  ...supportCalls,
  ...skinAnalysisCalls,
  ...beautyProfileCalls,
  ...orderCalls,
  ...afterSalesCalls,
  ...boughtBeforeCalls,
  ...storePurchaseCalls,
  ...subscriptionCalls,
  ...liveStreamCalls,
  ...inboxCalls,
  ...formCalls,
  ...foundationFinderCalls,
  ...categoryCalls,
  ...searchCalls,
  ...productCalls,
  ...recommendationCalls,
  ...socialProofCalls,
  ...reviewCalls,
  ...personalListCalls,
  ...cartCalls,
  ...deliveryCalls,
  ...lastUsedCalls,
  ...bagExtraCalls,
  ...invoiceCalls,
  ...savedForLaterCalls,
  ...otherCartCalls,
  ...orderReviewCalls,
  ...advertisingCalls,
  ...tagServiceCalls,
};

export const allCalls: Calls = answers satisfies KnownFields<typeof answers>;
