import type { MemberAddress } from '@/records/address';
import type { CartWsDTO } from '@/records/cart';
import { isGuestCart } from '@/store/cart/carts';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore } from '@/store/current-store';
import { BuConfigFlags } from './business-unit/bu-config-flags';
import { marketFacts } from './market-facts';

/** What an order has in common with a cart. */
type CartOrOrder = Pick<CartWsDTO, 'entries' | 'deliveryAddress'> | undefined;

const hasModeLike = (cart: CartWsDTO | undefined, kind: string) =>
  Boolean(cart?.deliveryMode?.type?.toUpperCase().includes(kind));

/** Questions about the market and the bag that many screens ask. Every call reads the store again. */
export const MarketHelper = {
  isShowHKExpressLayout(): boolean {
    return Boolean(currentStore.state()?.cart?.isExpressMode) && BuConfigFlags.isEnableHKExpressLayout();
  },

  /** The bag's id before a sign-in takes effect: a guest's bag stays a guest's until it is merged. */
  getCartId(): string {
    const state = currentStore.state();
    const cart = state && CartSelectors.getCartResponse(state);
    return (cart && (isGuestCart(cart) ? cart.guid : cart.code)) ?? '';
  },

  /** Whether the member card is being bought with this cart or order, and where it goes if that is known. */
  getLoyaltyCardProductInfo(cart: CartOrOrder): { isInCart: boolean; deliveryAddress?: MemberAddress } {
    const card = currentStore.state()?.store?.baseStores?.loyaltyCardProductCode;
    const isInCart = Boolean(card && cart?.entries?.some((entry) => entry.product?.code === card));
    return { isInCart, deliveryAddress: isInCart ? cart?.deliveryAddress : undefined };
  },

  /** The calling code of the country that the cart is for. */
  getCCEDefaultMobilePrefix(cart?: CartWsDTO): string {
    if (cart?.orderCountry?.isocode === 'MO') return '853';
    return marketFacts().callingCode;
  },

  /** Express orders may start with only an area for an address. */
  isSupportNonCompleteFDAddress: (): boolean => Boolean(BuConfigFlags.isEnableIncompleteFDAddress()),

  /** The express bag is delivered home, but so far has only an area for an address. */
  isUsingNonCompleteExpressDeliveryAddress(): boolean {
    const state = currentStore.state();
    if (!state?.cart?.isExpressMode) return false;
    const cart = CartSelectors.getExpressCartResponse(state);
    return hasModeLike(cart, 'HOME') && !cart.deliveryAddress;
  },

  /** Customs require to know who pays the tax on goods that cross a border. */
  shouldDisplayTaxPayerInfo: (cart?: CartWsDTO): boolean =>
    Boolean(BuConfigFlags.isShowCrossborderTaxPayerInformation()) && hasModeLike(cart, 'XBORDER'),
};
