import * as addresses from './addresses';
import { bankPromotionMapping, getPartnershipProgramName } from './bank-promotions';
import * as cartKinds from './cart-kinds';
import * as deductions from './deductions';
import * as deliveryClass from './delivery-class';
import * as deliveryFees from './delivery-fees';
import * as deliveryGroups from './delivery-groups';
import * as deliveryModes from './delivery-modes';
import * as deliveryNames from './delivery-names';
import * as deliveryPictures from './delivery-pictures';
import * as deliveryTimes from './delivery-times';
import * as entryPrices from './entry-prices';
import * as errorEntries from './error-entries';
import { expressModeIcon } from './express-mode-icon';
import { checkCCFormSubmit } from './pickup-form';
import { getMaximumQtyReachedToolTipsMessage } from './quantity-limit';
import * as totals from './totals';

/**
 * Reads a cart or an order: who delivers what and how, what is wrong with its lines, and what it costs. Every rule
 * returns an empty value for missing data, and none changes anything. Screens import the single rules.
 */
export const CartDeliveryHelper = {
  ...addresses,
  bankPromotionMapping,
  getPartnershipProgramName,
  ...cartKinds,
  ...deductions,
  ...deliveryClass,
  ...deliveryFees,
  ...deliveryGroups,
  ...deliveryModes,
  ...deliveryNames,
  ...deliveryPictures,
  ...deliveryTimes,
  ...entryPrices,
  ...errorEntries,
  expressModeIcon,
  checkCCFormSubmit,
  getMaximumQtyReachedToolTipsMessage,
  ...totals,
};
