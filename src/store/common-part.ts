import { isGuestCart, unitsIn } from './cart/carts';
import { signInOf } from './login/sign-in-time';
import type { RootState } from './root-reducer';

/** The store's state, or what is stored of it. */
interface State {
  store?: { region?: string };
  user?: Partial<RootState['user']>;
  cart?: Partial<RootState['cart']>;
}

/** What all tabs of a browser have in common, whatever each of them shows. */
export function commonPart({ store, user, cart }: State) {
  const market = store?.region ?? '';
  const tokens = user?.user ?? {};
  const signIn = signInOf(tokens[market]);
  const bag = cart?.cart?.[market]?.standard;
  // During a sign-in the guest's bag is still there.
  const isOwn = bag?.guid && isGuestCart(bag) === (signIn === 'guest');
  return { market, signIn, tokens, rememberMe: user?.rememberMe, bag: isOwn ? bag : undefined };
}

export type CommonPart = ReturnType<typeof commonPart>;

export const isSameShopper = (one: CommonPart, other: CommonPart) =>
  one.market === other.market && one.signIn === other.signIn;

/** The tokens that were renewed since `before`, and those whose member has chosen since whether to stay signed in. */
export const renewedTokens = (now: CommonPart, before: CommonPart) =>
  Object.entries(now.tokens).filter(([market, record]) => {
    const known = before.tokens[market];
    return record && (record.access_token !== known?.access_token || record.rememberMe !== known?.rememberMe);
  });

export const isSameBag = ({ bag: one }: CommonPart, { bag: other }: CommonPart) =>
  one?.guid === other?.guid && unitsIn(one) === unitsIn(other);

export const isSame = (one: CommonPart, other: CommonPart) =>
  isSameShopper(one, other) &&
  isSameBag(one, other) &&
  one.rememberMe === other.rememberMe &&
  renewedTokens(one, other).length === 0;
