import type { CartWsDTO } from '@/records/cart';

/** The two bags of a market. After a member's first cart one of them may be missing until the next load. */
export interface MarketCarts {
  standard?: CartWsDTO;
  express?: CartWsDTO;
}

/** A guest's bag, and the member's into which it is merged. */
export interface GuestBag {
  oldCartId?: string;
  toMergeCartGuid?: string;
  /** Which of the member's bags that is. */
  usage?: CartWsDTO['cartUsage'];
}

interface Carts {
  cart: Record<string, MarketCarts>;
  isExpressMode: boolean;
}

export const isGuestCart = (cart: CartWsDTO) => cart.userId === 'anonymous';

/**
 * The market's bags with this one in the current bag's place. A guest has a single bag, which is in both. `answer` says
 * whose bag and which market's it is.
 */
export function withCart({ cart: markets, isExpressMode }: Carts, cart: CartWsDTO, answer = cart): MarketCarts {
  const { standard = {}, express = {} } = markets[answer.baseSiteId ?? ''] ?? {};
  if (isGuestCart(answer)) {
    return { standard: cart, express: cart };
  }
  return isExpressMode ? { standard, express: cart } : { standard: cart, express };
}

/** The market's bags after a cart was made. One that was made for a bag that was missing leaves the other in place. */
export function withNewCart(
  { cart: markets, isExpressMode }: Carts,
  cart: CartWsDTO,
  usage?: CartWsDTO['cartUsage'],
): MarketCarts {
  if (isGuestCart(cart)) return { standard: cart, express: cart };
  const bag = (usage ? usage === 'EXPRESS' : isExpressMode) ? { express: cart } : { standard: cart };
  return usage ? { ...markets[cart.baseSiteId ?? ''], ...bag } : bag;
}

/** Which of a shopper's carts are the two bags. A subscription takes the standard bag's place. */
export function bagsAmong(carts: CartWsDTO[] = []): MarketCarts {
  const used = (usage: CartWsDTO['cartUsage']) => carts.find((cart) => cart.cartUsage === usage);
  return { standard: { ...(used('SUBSCRIPTION_MASTER') ?? used('STANDARD')) }, express: { ...used('EXPRESS') } };
}

/**
 * A quick load knows only the lines and the count. Everything else, prices and delivery included, stays as stored;
 * `isMini` on the lines tells the bag to load the whole cart before it shows them.
 */
export function mergeToCartResponse(mini: CartWsDTO, stored: CartWsDTO): CartWsDTO {
  const merged = { ...stored };
  if (mini.totalUnitCount != null && stored.totalUnitCount != null) {
    merged.totalUnitCount = mini.totalUnitCount;
  }
  if (mini.entries) {
    merged.entries = mini.entries.map((entry) => ({ ...entry, isMini: true }));
  }
  return merged;
}

/** The market's bags after a quick load of the current one. */
export function withMiniCart(state: Carts, mini: CartWsDTO): MarketCarts {
  const { standard = {}, express = {} } = state.cart[mini.baseSiteId ?? ''] ?? {};
  return withCart(state, mergeToCartResponse(mini, state.isExpressMode ? express : standard), mini);
}

/**
 * A guest's bag counts its first product before the quantities are loaded: that load may fail, or the shopper leave.
 * Undefined for every other bag.
 */
export function withFirstProduct(
  state: Carts,
  market: string,
  { code, quantity }: { code?: string; quantity: number },
): MarketCarts | undefined {
  const bag = state.cart[market]?.standard;
  if (!quantity || !bag || !isGuestCart(bag) || unitsIn(bag) > 0) return undefined;
  const entries = [{ product: { code }, quantity, isMini: true }];
  return withCart(state, { ...bag, baseSiteId: market, entries, totalUnitCount: quantity });
}

/** How much a cart holds, in units and not in lines. */
export const unitsIn = (cart: Pick<CartWsDTO, 'totalUnitCount' | 'entries'> | null | undefined): number =>
  cart?.totalUnitCount ?? (cart?.entries ?? []).reduce((units, { quantity }) => units + (quantity ?? 0), 0);
