import type { ComponentType } from 'react';
import { CvsSheet, PromotionBottomSheet } from '@/features/bag';
import { CheckoutPaymentBottomSheet } from '@/features/payment';
import { CheckoutPaymentPasswordBottomSheet } from '@/features/wallet';
import { NavigationService } from '@/navigation/navigation-service';
import type { RowProps } from './types';

function PaymentSheet({ page: { openSheet, cart, payment, actions } }: RowProps) {
  if (openSheet !== 'payment') return null;
  return (
    <CheckoutPaymentBottomSheet
      cart={cart}
      choice={payment}
      onCloseEnd={actions.choosePayment}
      onCancel={actions.closeSheet}
    />
  );
}

function PromotionSheet({ page: { openSheet, actions } }: RowProps) {
  if (openSheet !== 'promotion') return null;
  return (
    <PromotionBottomSheet
      onCloseEnd={(...[selectedPaymentMode, selectedSavedCard, enrolledCard]) =>
        actions.closePromotionSheet({ selectedPaymentMode, selectedSavedCard, enrolledCard })
      }
      onClickECouponlist={async () => {
        // The list marks the cart's coupons, and the sheet may just have removed one.
        await actions.closePromotionSheet();
        if (NavigationService.currentRouteName() === 'CheckoutMain') NavigationService.navigate('CheckoutECoupon');
      }}
      onErrorCallback={actions.showFailure}
      reloadMain={actions.refreshCart}
    />
  );
}

const ConvenienceStoreSheet = ({ page }: RowProps) =>
  page.openSheet === 'cvs' && <CvsSheet cart={page.cart} onClose={page.actions.closeSheet} />;

/** Overlays of the page. All are always mounted; each is shown by `page.openSheet` or by its own state. */
export const sheets: Record<string, ComponentType<RowProps>> = {
  payment: PaymentSheet,
  password: CheckoutPaymentPasswordBottomSheet,
  promotion: PromotionSheet,
  cvs: ConvenienceStoreSheet,
};
