import { Component } from 'react';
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

  /**
   * Closes this pop-up and no other screen, however often it is called. Under another page it waits until the shopper
   * returns: an iPhone would close that page as well.
   */
  _closePopup = (): void => {
    if (this.isClosed) return;
    this.isClosed = true;
    const { navigation } = this.props;
    if (navigation.isFocused()) navigation.goBack();
    else navigation.addListener('focus', () => navigation.goBack());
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
