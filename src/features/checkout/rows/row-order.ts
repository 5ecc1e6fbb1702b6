import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { MarketHelper } from '@/config/market-helper';
import type { CartWsDTO } from '@/records/cart';
import { getCurrentDeliveryMode, isExpressDeliveryMethod } from '@/rules/bag/delivery-class';
import { getDeliveriesGroup, getVirtualProduct, isSupportSeparateSupplier } from '@/rules/bag/delivery-groups';
import { orderAllows } from '@/rules/kinds';
import { MemberSession } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import type { RootState } from '@/store/root-reducer';
import { hasGroupDiscount, isOnlineAccount, mustConfirmMember } from '../page/facts';

type Condition = (cart: CartWsDTO, state: RootState) => unknown;

const always = () => true;
const cartSetting = (name: string): unknown => BuConfigFlags._getBuConfigList().CARTS?.[name];

const offersExpress: Condition = (cart, state) => {
  if (!CartSelectors.regionSupportExpress(state) || state.cart.isExpressMode || !orderAllows(cart, 'ship'))
    return false;
  const kind = getCurrentDeliveryMode(cart);
  if (kind === 'CC') return CartSelectors.showCCE(state) && !state.cart.isSubscriptionMode;
  return kind === 'HD' && CartSelectors.showFD(state);
};

const isDisplayTimeSlotUI: Condition = (cart, state) => {
  const kind = getCurrentDeliveryMode(cart);
  const entries = cart.entries ?? [];
  return (
    (kind === 'HD' || (kind === 'SF_LOCKER' && BuConfigFlags.isSFLockerDeliveyTimeSlotEnabled())) &&
    !state.cart.isExpressMode &&
    !isExpressDeliveryMethod(cart.deliveryMode) &&
    orderAllows(cart, 'ship') &&
    entries.some(({ isSDD }) => !isSDD) &&
    !entries.some(({ preOrder }) => preOrder) &&
    (cartSetting('SHOW_TIME_SLOT') ?? marketFacts(state.store.region).hasTimeSlots)
  );
};

/** The rows below the products, in their order, each with when it shows. */
const conditions = {
  deliveryMethod: always,
  billingAddress: () => BuConfigFlags.isEnableBillingAddress(),
  goGreenEmail: () => MemberSession.isLogin() && BuConfigFlags.isPointroveGoGreenOn(),
  taxPayerInfo: (cart) => MarketHelper.shouldDisplayTaxPayerInfo(cart),
  memberInfo: mustConfirmMember,
  deliveryOptions: offersExpress,
  timeslot: isDisplayTimeSlotUI,
  pointRedemption: (cart) => cartSetting('SHOW_POINT_REDEMPTION') && !isOnlineAccount() && !hasGroupDiscount(cart),
  eVoucher: (cart) => !hasGroupDiscount(cart),
  giftCard: always,
  prepayCard: always,
  paymentMethod: always,
  receipt: () => cartSetting('SHOW_RECEIPT'),
  cartInformationModule: always,
  // The key is misspelt in the configuration.
  smacCard: () => BuConfigFlags.isKeyEnabled('IS_CDC_EANBLED'),
  tnc: always,
} satisfies Record<string, Condition>;

export type RowId = 'tolvaryDelivery' | 'supplierDelivery' | 'virtualProductDelivery' | keyof typeof conditions;

export interface Row {
  id: RowId;
  supplierName?: string;
}

function productRows(cart: CartWsDTO): Row[] {
  const rows: Row[] = isSupportSeparateSupplier(cart)
    ? getDeliveriesGroup(cart).map(({ isSDD, name }) => ({
        id: isSDD ? 'supplierDelivery' : 'tolvaryDelivery',
        supplierName: name,
      }))
    : [
        { id: 'tolvaryDelivery' },
        ...(cart.entries?.some(({ isSDD }) => isSDD) ? [{ id: 'supplierDelivery' } as Row] : []),
      ];
  // No other section lists virtual products, and everything that is paid for must be shown.
  const hasVirtual = BuConfigFlags.isEnableVirtualProductSelling() && getVirtualProduct(cart.entries).length > 0;
  return hasVirtual ? [...rows, { id: 'virtualProductDelivery' }] : rows;
}

/** The rows of the checkout for a cart, from top to bottom. */
export function shownRows(cart: CartWsDTO, state: RootState): Row[] {
  const others = (Object.entries(conditions) as [RowId, Condition][]).filter(([, isShown]) => isShown(cart, state));
  return [...productRows(cart), ...others.map(([id]) => ({ id }))];
}
