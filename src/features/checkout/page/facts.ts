import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { MarketHelper } from '@/config/market-helper';
import type { CartWsDTO } from '@/records/cart';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import { isEmailed } from '@/rules/kinds';
import { MemberSession, MemberType } from '@/session/member-session';

/** Delivered to the member's address; all other orders are picked up, and have a contact in its place. */
export const usesHomeDelivery = (cart: CartWsDTO): boolean =>
  ['HD', 'XBORDER_HD'].includes(getCurrentDeliveryMode(cart));

export const lacksAddress = (cart: CartWsDTO): boolean =>
  !isEmailed(cart) && usesHomeDelivery(cart) && Object.keys(cart.deliveryAddress ?? {}).length === 0;

export const isOnlineAccount = (): boolean => MemberSession.getMemberType() === MemberType.eshopper;

/** The prepaid card and gift cards pay for card holders, where the wallet has them. */
export const offersWalletCards = (): boolean =>
  Boolean(marketFacts().hasWalletCards) &&
  !isOnlineAccount() &&
  Boolean(BuConfigFlags._getBuConfigList().EWALLET?.SHOW_PREPAY_AND_EGIFT);

/** The market's source of vouchers that can be spent. */
export const voucherFilter = () =>
  marketFacts().listsVouchersByUse ? { validationUsage: 'CHECKOUT' } : { voucherStatus: 'READY' };

/** An online account that buys its member card with this order, in a market that confirms the details first. */
export const mustConfirmMember = (cart: CartWsDTO): boolean =>
  Boolean(BuConfigFlags.isNewMemberFlowEnabled()) &&
  isOnlineAccount() &&
  MarketHelper.getLoyaltyCardProductInfo(cart).isInCart;

/** The discount of senior citizens and persons with a disability cannot be combined with others. */
export const hasGroupDiscount = (cart: CartWsDTO): boolean =>
  Boolean(BuConfigFlags.isEnableSCANDPWD() && cart.customerGroupDiscountType);
