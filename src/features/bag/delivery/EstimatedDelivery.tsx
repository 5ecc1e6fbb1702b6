/*
 * Shows the period in which the standard bag should arrive. `useEstimate` requests the dates and
 * keeps the answer together with a key for the delivery method it belongs to. The component
 * formats those dates, or placeholder dates while an answer is awaited, so that the row already
 * takes up its space but is transparent and cannot be pressed. If there are no dates to show, the
 * row disappears.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { CartWsDTO, DeliveryEstimate } from '@/records/cart';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import { getEstimatedDeliverySubTitle } from '@/rules/bag/delivery-names';
import { formattedEstimatedDeliveryTime } from '@/rules/bag/delivery-times';
import { orderAllows } from '@/rules/kinds';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { useLateReturns } from '@/ui/layout/use-on-foreground';
import { AppImage } from '@/ui/media/AppImage';
import { ToolTips } from '@/ui/overlays/ToolTips';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

/** Placeholders for dates that are still loading: the content below must not move under a finger. */
const placeholder: DeliveryEstimate = { startDate: '2025-12-30T10:00:00', endDate: '2025-12-31T22:00:00' };

/**
 * Requested on every visit, and when the delivery method changes. After a failure the method's last dates stay, but not
 * those from before some minutes in another app: they may have passed.
 */
function useEstimate({ deliveryMode, deliveryZone }: CartWsDTO): { estimate?: DeliveryEstimate; isAwaited: boolean } {
  const returns = useLateReturns();
  // Identifies what an estimate is valid for. A change of mode, zone or `returns` makes a new key,
  // which both triggers a request and invalidates the stored answer. Without a mode or zone the
  // text 'undefined' takes its place, which still compares correctly.
  const way = `${deliveryMode?.code} ${deliveryZone?.code} ${returns}`;
  const isInFront = useIsInFront();
  const [answer, setAnswer] = useState<{ way: string; estimate?: DeliveryEstimate }>();
  useEffect(() => {
    // Nothing is requested while the screen is covered. Coming back to the front runs the effect
    // again, even if the key is the same.
    if (!isInFront) return undefined;
    let isStale = false;
    const handleEstimate = (estimate?: DeliveryEstimate) => {
      // A failure arrives here without an estimate. If the last answer has the same key it is
      // kept; otherwise an answer without dates is stored, which ends the waiting. The updater
      // form reads the latest answer rather than the one from when the effect ran.
      if (!isStale) setAnswer((last) => (!estimate && last?.way === way ? last : { way, estimate }));
    };
    dispatch(CartActions.getEstimatedDeliveryTime({}, handleEstimate, () => handleEstimate()));
    return () => {
      isStale = true;
    };
  }, [isInFront, way]);
  // An answer for another key counts as none. After a switch from one mode to another, the old
  // dates are hidden in the same render, before the effect has sent the new request.
  return answer?.way === way ? { estimate: answer.estimate, isAwaited: false } : { isAwaited: true };
}

/** When the standard bag will arrive. */
export function EstimatedDelivery({ cart }: { cart: CartWsDTO }) {
  const { region, language } = useAppSelector((state) => state.store);
  const icon = useRef<View>(null);
  const { estimate, isAwaited } = useEstimate(cart);
  // Three cases: awaited gives the placeholder, an answer gives its dates, and a failure without
  // earlier dates gives `{}`, so both dates are undefined.
  const { startDate, endDate } = (isAwaited ? placeholder : estimate) ?? {};
  const dates = formattedEstimatedDeliveryTime(startDate, endDate, cart, region, language);
  const subtitle = getEstimatedDeliverySubTitle(getCurrentDeliveryMode(cart));
  // Placeholder dates pass through this check as well, so a bag without a subtitle or without the
  // 'ship' permission reserves no space while loading.
  if (!dates || !subtitle || !orderAllows(cart, 'ship')) return null;
  return (
    <View aria-hidden={isAwaited} style={[styles.row, isAwaited && styles.awaited]}>
      <CustomText variant="caption" color="textSecondary" style={styles.text}>
        {`${subtitle} `}
        <CustomText variant="captionStrong">{dates.trim()}</CustomText>
      </CustomText>
      <CustomTouchableOpacity
        ref={icon}
        aria-label={I18n.translate('mybag_standardDelivery_estimatedDelivery_about')}
        disabled={isAwaited}
        hitSlop={14}
        onPress={() => ToolTips.show(icon.current, I18n.translate('mybag_standardDelivery_estimatedDelivery_toolTip'))}
      >
        <AppImage source={Images.standard_delivery_notice()} style={styles.icon} />
      </CustomTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: Spacing.base, flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  awaited: { opacity: 0, pointerEvents: 'none' },
  text: { flex: 1 },
  icon: { width: 16, height: 16 },
});
