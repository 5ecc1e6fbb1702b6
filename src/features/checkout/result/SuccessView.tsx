import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { UXCam } from '@/platform/uxcam';
import type { OrderRecord } from '@/records/order';
import { arrivalsOf, type Fact, isCovered, paymentMethodOf, recipientOf, taxLineOf } from '@/rules/orders/order-facts';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { formatCount } from '@/rules/product/currency';
import { ProductUtils } from '@/rules/product/product-utils';
import { Card } from '@/ui/layout/Card';
import { Divider } from '@/ui/layout/Divider';
import { LabelValueRow } from '@/ui/layout/LabelValueRow';
import { PageImages } from '@/ui/pictures/page-images';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { BillPayment, ConvenienceStoreCodes, isBillPayment } from './BillPayment';
import { BindCardOffer, CardPointsOffer, MissionResult } from './Offers';
import { ResultHeading } from './ResultHeading';
import { StaffSaving } from './StaffSaving';

interface Props {
  order: OrderRecord;
}

const label = (name: string, values?: Record<string, string | number>) =>
  I18n.translate(`checkout_thankyou_label_${name}`, values);

const rows = (facts: Fact[], isPrivate = false) =>
  facts.map(([name, value]) => <LabelValueRow key={name + value} label={name} value={value} isPrivate={isPrivate} />);

function OrderInformation({ order }: Props) {
  const points = order.rewardLoyaltyPoints;
  return (
    <Card title={I18n.translate('checkout_thankyou_sectionTitle_orderInfo')}>
      <LabelValueRow
        label={label('orderNumber')}
        value={Order.getOrderCodeWithDisplayCode(order)}
        isStrong
        testID="order-number"
      />
      <LabelValueRow label={label('paymentMethod')} value={paymentMethodOf(order)} isPrivate />
      <LabelValueRow label={label('pointsEarned')} value={points ? formatCount(points) : ''} isStrong />
      <LabelValueRow label={label('deliveryMethod')} value={Order.getOrderDeliveryMethod(order)} />
      {rows(arrivalsOf(order))}
      <Divider />
      <View ref={UXCam.occludeSensitiveView} style={styles.rows}>
        {rows(recipientOf(order), true)}
      </View>
    </Card>
  );
}

function Totals({ order }: Props) {
  const tax = taxLineOf(order);
  const firstDay = order.preOrderDeliveryDate && ProductUtils.preOrderDateText(order.preOrderDeliveryDate);
  return (
    <Card>
      {!!firstDay && (
        <CustomText variant="caption" color="textSecondary">
          {I18n.translate('checkout_pre_order_label').replace('{R1} ', () => `${firstDay}\n`)}
        </CustomText>
      )}
      <View style={styles.total}>
        <CustomText variant="bodyStrong">{label('totalItems', { R1: Order.getOrderTotalItem(order) })}</CustomText>
        <CustomText variant="title" testID="order-total">
          {Order.getOrderTotalPrice(order)}
        </CustomText>
      </View>
      {!!tax && (
        <CustomText variant="caption" color="textMuted" style={styles.tax}>
          {tax}
        </CustomText>
      )}
    </Card>
  );
}

export function SuccessView({ order }: Props) {
  const { data: email } = useLoad(() => Order.getOrderEmail(order));
  return (
    <>
      <ResultHeading
        picture={PageImages.icon_shoppingCelebrate()}
        title={label('successHeader')}
        text={email ? label('confirmationSent', { R1: email }) : label('successDesc')}
      />
      <StaffSaving order={order} />
      <ConvenienceStoreCodes order={order} />
      {!isCovered(order) && <CardPointsOffer order={order} />}
      {!isCovered(order) && <BindCardOffer order={order} />}
      {!isCovered(order) && isBillPayment(order) && <BillPayment order={order} />}
      <OrderInformation order={order} />
      <Totals order={order} />
      <MissionResult order={order} />
    </>
  );
}

const styles = StyleSheet.create({
  rows: { gap: Spacing.small },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.base },
  tax: { textAlign: 'right' },
});
