import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { asList } from '@/basics/as-list';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { useServerNow } from '@/config/use-server-now';
import { NavigationService } from '@/navigation/navigation-service';
import type { ChildOrder, MasterOrder } from '@/records/purchases';
import { getAddressDisplay } from '@/rules/bag/addresses';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { Button } from '@/ui/buttons/Button';
import { Divider } from '@/ui/layout/Divider';
import { LabelValueRow } from '@/ui/layout/LabelValueRow';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { StatusMark, statusLabel } from '../OrderStatus';
import { isCancelled, isToCome, nextShipment } from './next-shipment';

const text = (name: string, values?: Record<string, string>) => I18n.translate(`subscription_${name}`, values);

const Delivery = ({ orderStatus, captureDate, orderNumber }: ChildOrder) => (
  <View style={styles.delivery} testID="subscription-delivery">
    <View style={styles.facts}>
      <CustomText variant="body" color="textSecondary">
        {`${text('order_date')}${(captureDate && formatDate(captureDate)) || '-'}`}
      </CustomText>
      {orderStatus ? (
        <StatusMark text={statusLabel(orderStatus)} color={Order.getOrderStatusColor(undefined, orderStatus)} />
      ) : (
        <StatusMark text={text('history_wait')} color={Palette.highlight} />
      )}
    </View>
    {!!orderNumber && (
      <Button
        isSmall
        kind="secondary"
        label={text('track')}
        onPress={() => NavigationService.navigate('OrderStatusTrackPage', { orderCode: orderNumber })}
      />
    )}
  </View>
);

/** The frequency and address of a subscription, and the status of each delivery. */
export function MasterOrderDetails({ order }: { order: MasterOrder }) {
  const children = asList(order.childOrderDataList);
  const { status, date } = nextShipment(order);
  const hasEnded = isCancelled(order);
  const next = [status && statusLabel(status), isToCome(date, useServerNow()) && formatDate(date)].filter(Boolean);
  const months = order.orderEntry?.selectedSubscriptionOffer?.subscriptionInstance?.instance ?? 1;
  const unit =
    months > 1
      ? text('instance_months', { R1: String(months) })
      : (order.instanceType ?? '').toLowerCase().replace('monthly', () => text('instance_type'));
  const times = text('total_times', { R1: `${order.frequency ?? ''}` });
  return (
    <>
      <Divider />
      {!hasEnded && <LabelValueRow label={text('frequency')} value={`${unit}, ${times}`} />}
      {!hasEnded && children.length > 0 && <LabelValueRow label={text('next_order')} value={next.join(' ') || '-'} />}
      <LabelValueRow label={text('order_number')} value={order.masterOrderCode || '-'} />
      <LabelValueRow label={text('order_delivery_method')} value={order.deliveryMode?.name || '-'} />
      <LabelValueRow
        isPrivate
        label={text('recipient_address')}
        value={getAddressDisplay(order.deliveryAddress, true, false)}
      />
      {children.length > 0 && <CustomText variant="heading">{text('text')}</CustomText>}
      {children.map((child, index) => (
        <Fragment key={child.orderNumber ?? index}>
          <Divider />
          <Delivery {...child} />
        </Fragment>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  delivery: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  facts: { flex: 1, gap: 2 },
});
