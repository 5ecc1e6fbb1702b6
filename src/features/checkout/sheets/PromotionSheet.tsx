import { PromotionBottomSheet } from '@/features/bag';
import { NavigationService } from '@/navigation/navigation-service';
import type { RowProps } from '../page/types';

export function PromotionSheet({ page: { openSheet, actions } }: RowProps) {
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
