import { useEffect, useMemo } from 'react';
import type { ScreenNavigation } from '@/navigation/routes';
import { orderNumberOf } from '@/rules/orders/order-response';
import { askIfPaidOnce } from '../return/ask-if-paid';
import type { GatewayParams } from '../routes';
import { showResult } from '../show-result/show-result';

export interface PaymentPage {
  /**
   * Calls only the first of several ways to close the page, and none after it has closed: answers and timers race for
   * it.
   */
  end(leave: () => void): void;
  hasEnded(): boolean;
}

/** Shared by the pages of a payment in progress. Back closes them, but never hides an order that is paid. */
export function usePaymentPage(navigation: ScreenNavigation, params: GatewayParams): PaymentPage {
  const page = useMemo(() => {
    let hasEnded = false;
    return {
      hasEnded: () => hasEnded,
      end(leave: () => void) {
        if (hasEnded) return;
        hasEnded = true;
        leave();
      },
    };
  }, []);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) =>
        page.end(async () => {
          const orderNumber = orderNumberOf(params.orderData);
          const isBack = data.action.type === 'GO_BACK' || data.action.type === 'POP';
          if (isBack && (await askIfPaidOnce(orderNumber)) === 'paid')
            showResult({ kind: 'paid', orderNumber }, params);
        }),
      ),
    [navigation, page, params],
  );
  return page;
}
