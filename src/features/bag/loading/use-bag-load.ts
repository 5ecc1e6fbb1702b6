import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useReducer, useRef, useState } from 'react';
import type { ScreenNavigation } from '@/navigation/routes';
import type { CartValidationResult, CartWsDTO } from '@/records/cart';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { useOnLateReturn } from '@/ui/layout/use-on-foreground';
import type { Load } from '@/ui/states/page-load';
import { useLayoutShiftDelay } from '@/ui/states/use-layout-shift-delay';
import { awaitsDeliveryModes, awaitsLineMethods } from './awaited-methods';
import { BagLoader, bagKey } from './bag-loader';
import { reuseUnchangedLines } from './reuse-unchanged-lines';
import { useSaleReload } from './use-sale-reload';

export interface ShownCart {
  cart: CartWsDTO;
  validation: CartValidationResult | undefined;
}

/** A quick load has left only quantities in it. */
const isMini = (cart: CartWsDTO) => Boolean(cart.entries?.some((entry) => entry.isMini));

/** The bag loads at every focus, and while it is in front whenever another part of the app has changed the cart. */
export function useBagLoad(
  navigation: ScreenNavigation,
  routeKey: string,
): { loader: BagLoader; load: Load<ShownCart> } {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [loader] = useState(() => new BagLoader({ redraw, isFocused: () => navigation.isFocused() }));
  const key = useAppSelector(bagKey);
  const cart = useAppSelector(CartSelectors.getCartResponse);
  const validation = useAppSelector((state) => state.cart.cartVaildateResponse);
  const isAsked = useAppSelector((state) => state.cart.needReloadMyBag);
  const isAdding = useAppSelector((state) => state.cart.isAddingCart);
  const isInFront = useIsInFront();
  const { outcome, isLoading } = loader;
  const isKnown = outcome?.key === key;

  // True until the first visit, and after another tab was chosen. Otherwise the shopper returns from a page that covered
  // the bag: by its Back button, the system's, or a swipe.
  const wasLeft = useRef(true);
  useEffect(
    () =>
      navigation.addListener('state', ({ data: { state } }) => {
        const isTab = (state.type as string) === 'tab';
        if (isTab && state.routes[state.index]?.key !== routeKey) wasLeft.current = true;
      }),
    [navigation, routeKey],
  );
  useFocusEffect(
    useCallback(() => {
      loader.visit(!wasLeft.current);
      wasLeft.current = false;
    }, [loader]),
  );

  const wasAdding = useRef(isAdding);
  const isOutdated = !isLoading && outcome !== undefined && (!isKnown || (outcome.hasArrived && isMini(cart)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a request that came during a load is taken up after it
  useEffect(() => {
    const hasAdded = wasAdding.current && !isAdding;
    wasAdding.current = isAdding;
    if (isAdding || !navigation.isFocused()) return;
    if (hasAdded || ((isAsked || isOutdated) && !loader.isLoading)) loader.reload();
  }, [isAsked, isAdding, isOutdated, isLoading, loader, navigation]);

  // Behind another page, such as the checkout, the bag keeps what it shows. On its return it first shows what was changed
  // there, and then loads.
  const wasInFront = useRef(isInFront);
  const isBack = isInFront && !wasInFront.current && !validation?.errors?.length;
  wasInFront.current = isInFront;
  // Errors refer to lines by their numbers, so a cart with errors is only shown after a load, together with them.
  const shown = useRef<{ key: string; source: CartWsDTO; data: ShownCart }>(undefined);
  const last = shown.current?.key === key ? shown.current : undefined;
  const isSettled = isInFront && isKnown && outcome.hasArrived && (isBack || !isLoading) && !isMini(cart);
  if (isSettled && (last?.source !== cart || last.data.validation !== validation)) {
    shown.current = { key, source: cart, data: { cart: reuseUnchangedLines(last?.data.cart, cart), validation } };
  }

  const data = isKnown && outcome.hasArrived && shown.current?.key === key ? shown.current.data : undefined;
  const refresh = () => {
    // Behind another page it loads on the return.
    if (navigation.isFocused()) loader.reload(true);
  };
  useSaleReload(data?.cart.entries, refresh);
  useOnLateReturn(refresh);
  const hasFailed = isKnown && !outcome.hasArrived && !isLoading;
  const lacksMethods = useAppSelector((state) => awaitsDeliveryModes(state) || awaitsLineMethods(state));
  const isHeldBack = useLayoutShiftDelay(lacksMethods && Boolean(data?.cart.entries?.length), data !== undefined);
  const status = data && !isHeldBack ? 'ready' : hasFailed ? 'failed' : 'loading';
  return { loader, load: { status, data, reload: () => loader.reload() } };
}
