import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { OrderRecord } from '@/records/order';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

const labelKey = 'orderHistory_status_label_';
/** The backend may have further statuses: such an order is being processed. */
export const statusLabel = (status: string): string =>
  (I18n.find(labelKey + status.toLowerCase()) ?? I18n.translate(labelKey)).replaceAll('_', ' ');

/** The status colour is used for a dot: most of them are too light for a text. */
export const StatusMark = ({ text, color }: { text: string; color: string }) => (
  <View style={styles.row}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <CustomText variant="bodyStrong" style={styles.text}>
      {text}
    </CustomText>
  </View>
);

/** The status of the whole order. */
export const OrderStatus = ({ order }: { order: OrderRecord }) => (
  <StatusMark text={statusLabel(Order.getOrderStatus(order))} color={Order.getOrderStatusColor(order)} />
);

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  dot: { width: 10, height: 10, borderRadius: 5 },
  text: { flexShrink: 1 },
});
