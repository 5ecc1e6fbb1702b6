/*
 * Draws a coupon with its optional grab button, and derives from the voucher, the page and its own
 * state what can be pressed. The face opens the details page where that is allowed. The button
 * grabs the coupon first, through the parent or by the card itself, and once it is grabbed leads
 * to the same details.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { GrabCouponVoucher } from '@/records/coupon';
import { isOver } from '@/rules/coupons/coupon-status';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { useOnShown } from '../../use-on-shown';
import { type CouponSource, grabCoupon } from '../grab-coupon';
import { CouponFace } from './CouponFace';
import { titleOf } from './card-rules';

interface Props {
  voucher: GrabCouponVoucher;
  /** The card's position, for analytics. Above a product list or on its own page it is not a link. */
  fromPage?: CouponSource;
  isDisplayGrabButton?: boolean;
  /** The parent grabs the coupon, and passes a new record. Without it the card does so itself. */
  onClick?: (voucher: GrabCouponVoucher) => void;
  /** Used or expired: dimmed, and not pressable. */
  isDisableToNextPage?: boolean;
  isJustForYou?: boolean;
  searchText?: string;
  /** By default as wide as its container. */
  mixWidth?: number;
  /** It is one of the member's own. */
  isECoupon_And_EVoucher?: boolean;
}

/** A coupon or voucher as a ticket. It is placed on the background `page`, which is visible through its notches. */
export function Coupon({ voucher, fromPage, isDisableToNextPage: isDisabled, ...props }: Props) {
  // Set only after the card's own grab, because the voucher it was given still says `grabbed:
  // false` then.
  const [hasGrabbed, setHasGrabbed] = useState(false);
  const { code, order } = voucher;
  // Only an explicit false counts as not grabbed: a record without the field shows as grabbed.
  const isGrabbed = hasGrabbed || voucher.grabbed !== false;
  // Either the parent or a segment on the voucher is enough for the tinted ticket.
  const isJustForYou = props.isJustForYou || Boolean(voucher.segmentType);
  const isAboveProducts = fromPage === 'CouponPLP';
  // Decides both whether the face is a link and whether `open` does anything, so the two can't
  // disagree.
  const opensDetails = !isDisabled && !isAboveProducts && fromPage !== 'CouponDetailsPage';
  // Above products, a coupon that arrives as grabbed has no button. This reads the record and not
  // `isGrabbed`, so after a grab on this card the button stays and changes to the grabbed label.
  const hasButton = props.isDisplayGrabButton && !(isAboveProducts && voucher.grabbed);

  const reportView = () =>
    FaEventLog.sendFAEventLog('view_justforyou', { eventLabel: 'grabcouponlanding_justforyou', coupon: code });
  // Hooks must run in every render, so the page is checked in an argument and not in an `if`
  // around the call.
  useOnShown(reportView, fromPage === 'LandingPage_All');

  function open(): void {
    // The grabbed button calls this too, even where the card is no link. Above a product list, for
    // example, its press ends here.
    if (!opensDetails) return;
    const { isECoupon_And_EVoucher } = props;
    // `isGrabbed` goes along separately, as `voucher` may still be the record from before the
    // grab.
    NavigationService.navigate('CouponDetailPage', { voucher, code, isGrabbed, isECoupon_And_EVoucher });
  }

  async function grab(): Promise<void> {
    // With `onClick` the card's state is left alone, and the button changes only when the parent
    // passes a voucher with a new `grabbed`. Otherwise a grab that resolves with false leaves the
    // button as it was, ready for another press.
    if (props.onClick) props.onClick(voucher);
    else if (await grabCoupon(voucher, fromPage)) setHasGrabbed(true);
  }

  // Built once for both branches below, link or plain view. A coupon that is over gets a disabled
  // face, but still opens its details unless `isDisableToNextPage` is set.
  const face = (
    <CouponFace
      voucher={voucher}
      isJustForYou={isJustForYou}
      isDisabled={isDisabled || isOver(voucher)}
      searchText={props.searchText}
    />
  );
  // Also starts the button's accessible name, followed by the coupon's title, which tells the
  // buttons of several cards apart.
  const label = I18n.translate(isGrabbed ? 'grabCoupon_label_grabbed' : 'grabCoupon_label_grab');
  return (
    <View testID="coupon" style={{ width: props.mixWidth }}>
      <View style={[styles.ticket, isJustForYou && styles.justForYou]}>
        <View style={styles.row}>
          {opensDetails ? (
            <CustomTouchableOpacity role="link" onPress={open} style={styles.face}>
              {face}
            </CustomTouchableOpacity>
          ) : (
            <View style={styles.face}>{face}</View>
          )}
          {hasButton && (
            <Button
              isSmall
              kind={isGrabbed ? 'secondary' : 'primary'}
              label={label}
              aria-label={`${label}, ${titleOf(voucher)}`}
              onPress={isGrabbed ? open : grab}
              style={styles.button}
            />
          )}
        </View>
        {!!order?.displayCode && (
          <CustomText variant="caption" color="textSecondary" style={styles.order}>
            {I18n.translate('grabCoupon_label_couponUsedSubtract', { R1: order.displayCode })}
          </CustomText>
        )}
      </View>
      {isAboveProducts && (
        <CustomText variant="caption" color="textSecondary" style={styles.reminder}>
          {I18n.translate('grabCoupon_label_remind')}
        </CustomText>
      )}
    </View>
  );
}

/**
 * The ticket and its row grow with a taller card, and `overflow` clips the order line's fill to
 * the rounded corners. The face takes the width that the button leaves.
 */
const styles = StyleSheet.create({
  ticket: { flexGrow: 1, overflow: 'hidden', borderRadius: Spacing.rounded.small, backgroundColor: Palette.surface },
  justForYou: { backgroundColor: Palette.priceTint },
  row: { flexGrow: 1, flexDirection: 'row' },
  face: { flex: 1 },
  button: { alignSelf: 'center', minWidth: 64, marginRight: Spacing.small, paddingHorizontal: Spacing.small },
  order: { paddingVertical: Spacing.smaller, paddingHorizontal: Spacing.small, backgroundColor: Palette.fill },
  reminder: { marginTop: Spacing.smaller },
});
