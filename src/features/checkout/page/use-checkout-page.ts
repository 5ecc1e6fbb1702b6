import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { Constants } from '@/analytics/constants';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { getDeliveriesGroup } from '@/rules/bag/delivery-groups';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { paymentOnCart } from '../choices/payment-on-cart';
import { actionsOf } from './actions';
import { openCheckout } from './background-loads';
import { CheckoutSession, type Host } from './session';
import type { CheckoutPage } from './types';

/**
 * Keeps one session for the screen's lifetime, reloads whenever the shopper comes back to it, and combines its state
 * with the store's.
 */
export function useCheckoutPage(host: Host): CheckoutPage {
  const latest = useRef(host);
  latest.current = host;
  const [session] = useState(
    () =>
      new CheckoutSession({
        isFocused: () => latest.current.isFocused(),
        isSelectEgift: () => latest.current.isSelectEgift(),
        scrollToContact: () => latest.current.scrollToContact(),
      }),
  );
  const actions = useMemo(() => actionsOf(session), [session]);
  const state = useSyncExternalStore(session.subscribe, () => session.state);
  const cart = useAppSelector(CartSelectors.getCartResponse);
  const isExpressMode = useAppSelector(CartSelectors.expressMode);
  const modes = useAppSelector((store) => store.payment.paymentModeListWsDTO?.paymentModes);
  const cards = useAppSelector((store) => store.payment.paymentDetailsListWsDTO?.payments);

  useEffect(() => {
    session.isOpen = true;
    openCheckout(session);
    return () => session.close();
  }, [session]);
  useFocusEffect(
    useCallback(() => {
      Constants.isNative = false;
      actions.refreshCart();
      // The bag may have changed on another device in the meantime. An order that is being placed checks that itself.
      const appState = AppState.addEventListener('change', (next) => {
        if (next === 'active' && !session.isOrdering) actions.refreshCart();
      });
      return () => appState.remove();
    }, [actions, session]),
  );

  const { lastChoice } = state;
  const payment = useMemo(
    () => paymentOnCart(cart, { modes: modes ?? [], cards: cards ?? [] }, lastChoice),
    [cart, modes, cards, lastChoice],
  );
  return useMemo(
    () => ({
      ...state,
      cart,
      payment,
      isExpressMode,
      enableNewMemberFlow: Boolean(BuConfigFlags.isNewMemberFlowEnabled()),
      multipleDelivery: getDeliveriesGroup(cart).length > 1,
      actions,
    }),
    [state, cart, payment, isExpressMode, actions],
  );
}
