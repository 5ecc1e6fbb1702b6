import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { CartWsDTO, DeliveryEstimate } from '@/records/cart';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import { getEstimatedDeliverySubTitle } from '@/rules/bag/delivery-names';
import { formattedEstimatedDeliveryTime } from '@/rules/bag/delivery-times';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppImage } from '@/ui/media/AppImage';
import { ToolTips } from '@/ui/overlays/ToolTips';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

/** Asks on every visit, and when the way of delivery changes. After a failure the last dates of that way stay. */
function useEstimate({ deliveryMode, deliveryZone }: CartWsDTO): DeliveryEstimate | undefined {
  const way = `${deliveryMode?.code} ${deliveryZone?.code}`;
  const isInFront = useIsInFront();
  const [answer, setAnswer] = useState<{ way: string; estimate?: DeliveryEstimate }>();
  useEffect(() => {
    if (!isInFront) return undefined;
    let isStale = false;
    dispatch(CartActions.getEstimatedDeliveryTime({}, (estimate) => isStale || setAnswer({ way, estimate })));
    return () => {
      isStale = true;
    };
  }, [isInFront, way]);
  return answer?.way === way ? answer.estimate : undefined;
}

/** When the standard bag will arrive. */
export function EstimatedDelivery({ cart }: { cart: CartWsDTO }) {
  const { region, language } = useAppSelector((state) => state.store);
  const icon = useRef<View>(null);
  const estimate = useEstimate(cart);
  const dates = formattedEstimatedDeliveryTime(estimate?.startDate, estimate?.endDate, cart, region, language);
  const subtitle = getEstimatedDeliverySubTitle(getCurrentDeliveryMode(cart));
  if (!dates || !subtitle) return null;
  return (
    <View style={styles.row}>
      <CustomText variant="caption" color="textSecondary" style={styles.text}>
        {`${subtitle} `}
        <CustomText variant="captionStrong">{dates.trim()}</CustomText>
      </CustomText>
      <CustomTouchableOpacity
        ref={icon}
        aria-label={I18n.translate('mybag_standardDelivery_estimatedDelivery_about')}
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
  text: { flex: 1 },
  icon: { width: 16, height: 16 },
});
