import { Colors } from '../tokens/colors';
import { disc, line, scene } from './compose';
import { getters } from './getters';
import * as icons from './page-icons';

const { deepBlue, purpleBlue, aqua, errorRed, lightRed, tolvarGreen, white } = Colors;

/** The pages of orders and reviews. */
export const OrderHistoryImages = getters({
  ic_enquiry: line(icons.message, purpleBlue),
  ic_no_orders: scene(icons.package, 'sky'),
  icon_blank_star: line(icons.star, Colors.coolGrey),

  // Status of an order
  icon_created: disc(icons.receipt, '#E2F3FB', purpleBlue),
  icon_packing: disc(icons.package, '#E2F3FB', purpleBlue),
  icon_shipping: disc(icons.truck, aqua, deepBlue),
  icon_readycollect: disc(icons.store, aqua, deepBlue),
  icon_delivered: disc(icons.check, tolvarGreen, white),
  icon_failure: disc(icons.x, lightRed, errorRed),
});
