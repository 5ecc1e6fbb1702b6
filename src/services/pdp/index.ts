import { productBlockCalls } from './blocks';
import { productDetailCalls } from './detail';
import { productExtraCalls } from './extras';
import { productStartCalls } from './page-start';
import { recommendationCalls } from './recommendations';
import { recommendationStripCalls } from './strips';
import { productTrackingCalls } from './tracking';

/** Everything that the product page shows, and what other pages ask about products. */
export const PdpSaga = {
  ...productStartCalls,
  ...productDetailCalls,
  ...productBlockCalls,
  ...productExtraCalls,
  ...recommendationCalls,
  ...recommendationStripCalls,
  ...productTrackingCalls,
};
