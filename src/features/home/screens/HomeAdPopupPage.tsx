import { useEffect, useRef } from 'react';
import { closeOverlay } from '@/navigation/close-overlay';
import type { ScreenProps } from '@/navigation/routes';
import { AdPopup } from '../pop-ups/AdPopup';
import { CouponPopup } from '../pop-ups/CouponPopup';
import { GrabCouponPopup } from '../pop-ups/GrabCouponPopup';
import { followPendingLink } from '../start/pending-link';

/** An overlay on the home: an advertisement, or a coupon. */
export default function HomeAdPopupPage({ navigation, route: { params } }: ScreenProps<'HomeAdPopupPage'>) {
  const { data, showRedeemPopup, redeemCouponId = '', isGrabCouponPopUp, voucher } = params;
  // However often it is closed, it closes no other screen.
  const isClosed = useRef(false);
  useEffect(() => {
    followPendingLink(() => undefined).catch(() => undefined);
    return () => {
      isClosed.current = true;
    };
  }, []);
  const close = () => {
    if (isClosed.current) return;
    isClosed.current = true;
    closeOverlay(navigation);
  };

  if (data && showRedeemPopup) {
    return (
      <CouponPopup
        data={data}
        redeemCouponId={redeemCouponId}
        params={params}
        onRedeemed={params.redeemCouponSuccCallack}
        onClose={close}
      />
    );
  }
  if (isGrabCouponPopUp) return <GrabCouponPopup voucher={voucher} onClose={close} />;
  return <AdPopup data={data} onClose={close} />;
}
