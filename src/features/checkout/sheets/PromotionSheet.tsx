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
        // The list ticks what the cart holds, and the sheet may just have taken a coupon off it.
        await actions.closePromotionSheet();
        if (NavigationService.currentRouteName() === 'CheckoutMain') NavigationService.navigate('CheckoutECoupon');
      }}
      onErrorCallback={actions.showFailure}
      reloadMain={actions.refreshCart}
    />
  );
}
