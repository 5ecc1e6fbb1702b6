import { Component } from 'react';
import { closeOverlay } from '@/navigation/close-overlay';
import type { ScreenProps } from '@/navigation/routes';
import { AdPopup } from '../pop-ups/AdPopup';
import { CouponPopup } from '../pop-ups/CouponPopup';
import { GrabCouponPopup } from '../pop-ups/GrabCouponPopup';
import { followPendingLink } from '../start/pending-link';

type Props = ScreenProps<'HomeAdPopupPage'>;

/** An overlay on the home: an advertisement, or a coupon. */
export default class HomeAdPopupPage extends Component<Props> {
  params = this.props.route.params;
  isClosed = false;

  override componentDidMount(): void {
    followPendingLink(() => undefined).catch(() => undefined);
  }

  override componentWillUnmount(): void {
    this.isClosed = true;
  }

  /** However often it is called, it closes no other screen. */
  _closePopup = (): void => {
    if (this.isClosed) return;
    this.isClosed = true;
    closeOverlay(this.props.navigation);
  };

  override render() {
    const { data, showRedeemPopup, redeemCouponId = '', isGrabCouponPopUp, voucher } = this.params;
    if (data && showRedeemPopup) {
      return (
        <CouponPopup
          data={data}
          redeemCouponId={redeemCouponId}
          params={this.params}
          onRedeemed={this.params.redeemCouponSuccCallack}
          onClose={this._closePopup}
        />
      );
    }
    if (isGrabCouponPopUp) return <GrabCouponPopup voucher={voucher} onClose={this._closePopup} />;
    return <AdPopup data={data} onClose={this._closePopup} />;
  }
}
