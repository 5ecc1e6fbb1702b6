import { cartAddCalls } from './adding';
import { cartDeliveryCalls } from './delivery';
import { cartEntryCalls } from './entries';
import { cartLoadCalls } from './loading';
import { ordererCalls } from './orderer';
import { prescriptionCalls } from './prescriptions';
import { redemptionCalls } from './redemption';
import { savedCartCalls, savedForLaterCalls } from './saved';
import { bagStartCalls } from './start-up';
import { cartTrackingCalls } from './tracking';

/** Everything that happens to the bags between the first product and the checkout. */
export const CartsSaga = {
  ...cartLoadCalls,
  ...cartAddCalls,
  ...bagStartCalls,
  ...cartEntryCalls,
  ...savedForLaterCalls,
  ...savedCartCalls,
  ...prescriptionCalls,
  ...redemptionCalls,
  ...ordererCalls,
  ...cartDeliveryCalls,
  ...cartTrackingCalls,
};
