import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { OrderRecord } from '@/records/order';
import { orderKind } from '@/rules/kinds';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Card } from '@/ui/layout/Card';
import { Divider } from '@/ui/layout/Divider';
import { LabelValueRow } from '@/ui/layout/LabelValueRow';
import { AppImage } from '@/ui/media/AppImage';
import { NoticeButton } from '@/ui/overlays/NoticeButton';
import { Images } from '@/ui/pictures/images';
import { OrderHistoryImages } from '@/ui/pictures/orders';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Spacing } from '@/ui/tokens/design-tokens';
import { OrderStatus } from '../OrderStatus';
import { openEnquiry } from '../open-enquiry';

const label = (name: string, values?: Record<string, string>) =>
  I18n.translate(`orderHistory_online_label_${name}`, values);

/** A running subscription has no status of its own: that of its latest order is shown. */
function Status({ order, onPress }: { order: OrderRecord; onPress: () => void }) {
  const isRunning =
    orderKind(order) === 'subscription' && !['CANCELLED', 'CANCELLING'].includes(Order.getOrderStatus(order));
  const orderCode = isRunning && order.latestChildOrderNumber;
  if (orderCode) {
    const track = () => NavigationService.navigate('OrderStatusTrackPage', { orderCode });
    return <Button isSmall label={I18n.translate('subscription_track')} onPress={track} />;
  }
  return (
    <>
      {/* A finger opens the order here too. The link above is the one for the keyboard and for screen readers. */}
      <CustomTouchableOpacity
        role="group"
        accessible={false}
        tabIndex={-1}
        hitSlop={10}
        onPress={onPress}
        style={styles.status}
      >
        <OrderStatus order={order} />
      </CustomTouchableOpacity>
      {Order.getOrderStatusIsProcessing(order) && (
        <NoticeButton text={Order.getOrderHistoryToolTips(order)} position="top" />
      )}
    </>
  );
}

interface Props {
  order: OrderRecord;
  onOpen: (orderCode: string) => void;
}

export const OrderRow = memo(function OrderRow({ order, onOpen }: Props) {
  const orderCode = Order.getOrderCode(order) ?? '';
  const title = label('orderNo', { R1: Order.getOrderCodeWithDisplayCode(order) ?? '' });
  const open = () => orderCode && onOpen(orderCode);
  const discountGroup = BuConfigFlags.isEnableSCANDPWD() && order.customerGroupDiscountType;
  return (
    <Card style={styles.card} testID="order-row">
      <CustomTouchableOpacity
        {...TestIds.testID(TestIds.buttonOrder)}
        role="link"
        aria-label={[title, Order.getOrderCreateTime(order), Order.getOrderTotalFormattedValue(order)].join(', ')}
        onPress={open}
        style={styles.facts}
      >
        <View style={styles.line}>
          <View style={styles.title}>
            <CustomText variant="heading">{title}</CustomText>
            {!!Order.getOrderEPrescriptionCode(order) && (
              <Tag tone="outline" text={I18n.translate('vaz2uz_order_history_prescription_tag')} />
            )}
            {!!discountGroup && <Tag tone="outline" text={discountGroup} />}
          </View>
          <AppImage source={Images.icon_arrow_gray()} style={styles.chevron} />
        </View>
        <LabelValueRow label={label('time')} value={Order.getOrderCreateTime(order)} />
        <LabelValueRow label={label('orderTotal')} value={Order.getOrderTotalFormattedValue(order)} isStrong />
      </CustomTouchableOpacity>
      <Divider />
      <View style={styles.line}>
        <Status order={order} onPress={open} />
        <Button
          isSmall
          kind="plain"
          icon={OrderHistoryImages.ic_enquiry()}
          label={label('enquiry')}
          aria-label={`${label('enquiry')}, ${title}`}
          testId={TestIds.buttonEnquiry}
          onPress={() => openEnquiry({ orderCode })}
          style={styles.enquiry}
        />
      </View>
    </Card>
  );
});

export const OrderRowsPlaceholder = () => (
  <Skeleton style={styles.placeholder}>
    {[0, 1, 2, 3].map((row) => (
      <Card key={row} style={styles.shape}>
        <SkeletonBox width="60%" height={20} />
        <SkeletonBox />
        <SkeletonBox />
        <SkeletonBox width="40%" height={20} />
      </Card>
    ))}
  </Skeleton>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: Spacing.base,
    marginBottom: Spacing.small,
    paddingBottom: Spacing.smaller,
    gap: Spacing.smaller,
  },
  facts: { gap: Spacing.smallest, paddingBottom: Spacing.smallest },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacing.smaller },
  chevron: { width: 16, height: 16 },
  status: { flexShrink: 1 },
  enquiry: { marginLeft: 'auto', marginRight: -Spacing.smaller },
  placeholder: { flex: 1, overflow: 'hidden', paddingHorizontal: Spacing.base, gap: Spacing.small },
  shape: { gap: Spacing.base },
});
