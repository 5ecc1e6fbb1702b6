import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { MarketHelper } from '@/config/market-helper';
import type { CartWsDTO } from '@/records/cart';
import { MemberSession, MemberType } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore, storeState } from '@/store/current-store';

export const currentCart = (): CartWsDTO => CartSelectors.getCartResponse(storeState());

export const isOnlineAccount = (): boolean => MemberSession.getMemberType() === MemberType.eshopper;

/** The prepaid card and gift cards pay for card holders in Taiwan. */
export const offersWalletCards = (): boolean =>
  currentStore.region() === 'tvytw' &&
  !isOnlineAccount() &&
  Boolean(BuConfigFlags._getBuConfigList().EWALLET?.SHOW_PREPAY_AND_EGIFT);

/** The market's source of vouchers that can be spent. */
export const voucherFilter = () =>
  ['tvyhk', 'tvyid', 'tvysg'].includes(currentStore.region())
    ? { validationUsage: 'CHECKOUT' }
    : { voucherStatus: 'READY' };

/** An online account that buys its member card with this order, in a market that confirms the details first. */
export const mustConfirmMember = (cart: CartWsDTO): boolean =>
  Boolean(BuConfigFlags.isNewMemberFlowEnabled()) &&
  isOnlineAccount() &&
  MarketHelper.getLoyaltyCardProductInfo(cart).isInCart;

/** The discount of senior citizens and persons with a disability cannot be combined with others. */
export const hasGroupDiscount = (cart: CartWsDTO): boolean =>
  Boolean(BuConfigFlags.isEnableSCANDPWD() && cart.customerGroupDiscountType);
