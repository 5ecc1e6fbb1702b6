import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { serverNow } from '@/config/server-clock';
import { useServerTime } from '@/features/bag';
import type { CartWsDTO } from '@/records/cart';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { deliveryTime, type ExpressKind, headerMessage } from './delivery-kind';
import { TabHeader } from './TabHeader';

interface Props {
  cart: CartWsDTO;
  /** The current one of the two, or another kind of delivery. */
  kind: string;
  textColor: string;
  onDeliveryChange: (index: number) => void;
}

/** The two kinds of express delivery, with the current one selected, and an explanation. */
export function DeliveryTabs({ cart, kind, textColor: color, onDeliveryChange }: Props) {
  const now = useServerTime() ?? serverNow();
  const routes: { key: ExpressKind; title: string }[] = [
    { key: 'HD', title: I18n.translate('express_delivery_home_delivery') },
    { key: 'CC', title: I18n.translate('express_delivery_click_collect') },
  ];
  const message = headerMessage(kind, cart, now);
  return (
    <>
      {message !== '' && (
        <CustomText numberOfLines={1} style={[styles.message, { color }]}>
          {message}
        </CustomText>
      )}
      <View role="tablist" style={styles.tabs}>
        {routes.map((route) => (
          <TabHeader
            key={route.key}
            route={route}
            selected={route.key === kind}
            time={deliveryTime(route.key, cart, now)}
            onDeliveryChange={onDeliveryChange}
          />
        ))}
      </View>
    </>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  message: {
    marginTop: zeplinSize(4),
    paddingHorizontal: Spacing.base,
    fontSize: Typography.zeplin.font12,
    // The same in all languages: see the height that the header reserves.
    lineHeight: zeplinSize(16),
  },
  tabs: { flexDirection: 'row', gap: zeplinSize(8), marginTop: zeplinSize(6), paddingHorizontal: Spacing.base },
});
