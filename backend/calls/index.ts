import type { Calls } from '../call';
import { advertisingCalls } from './advertising';
import { bagExtraCalls } from './bag-extras';
import { cartCalls } from './cart';
import { categoryCalls } from './categories';
import { configCalls } from './config';
import { contentCalls } from './content';
import { deliveryCalls } from './delivery';
import { memberCalls } from './member';
import { orderReviewCalls } from './order-reviews';
import { otherCartCalls } from './other-carts';
import { personalListCalls } from './personal-lists';
import { productCalls } from './product';
import { recommendationCalls } from './recommendations';
import { reviewCalls } from './reviews';
import { searchCalls } from './search';
import { sessionCalls } from './session';
import { storeCalls } from './stores';
import { tagServiceCalls } from './tag-service';

/** The domains that the stand-in answers for. Where two know a call, the later one answers. */
export const allCalls: Calls = {
  ...configCalls,
  ...contentCalls,
  ...sessionCalls,
  ...memberCalls,
  ...storeCalls,
  ...categoryCalls,
  ...searchCalls,
  ...productCalls,
  ...recommendationCalls,
  ...reviewCalls,
  ...personalListCalls,
  ...cartCalls,
  ...deliveryCalls,
  ...bagExtraCalls,
  ...otherCartCalls,
  ...orderReviewCalls,
  ...advertisingCalls,
  ...tagServiceCalls,
};
