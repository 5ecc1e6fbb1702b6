import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { useServerNow } from '@/config/use-server-now';
import { NavigationService } from '@/navigation/navigation-service';
import { openAddress } from '@/platform/open-address';
import type { OrderRecord } from '@/records/order';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { Button } from '@/ui/buttons/Button';
import { AppImage } from '@/ui/media/AppImage';
import { OrderHistoryImages } from '@/ui/pictures/orders';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { HighlightTextWithAction } from '@/ui/text/HighlightTextWithAction';
import { Palette, Spacing, TextStyles } from '@/ui/tokens/design-tokens';
import { StatusMark } from '../OrderStatus';
import type { Delivery } from './deliveries';
import { paymentSlipOf, titleOf, trackingLinkOf, voucherLinkOf } from './delivery-facts';
import { progressOf } from './progress';
import { StepBar } from './StepBar';

interface Props {
  order: OrderRecord;
  delivery: Delivery;
}

function PaymentDue({ order }: Pick<Props, 'order'>) {
  const now = useServerNow();
  const url = Order.isPaymentDue(order) && !Order.isBillOver(order, now) && paymentSlipOf(order);
  if (!url) return null;
  const details = I18n.translate('orderHistory_detail_link_paymentDetails');
  return (
    <HighlightTextWithAction
      textToHighlight={I18n.translate('orderHistory_detail_label_paymentDue', { R1: details })}
      arrKeywordWithAction={{ [details]: () => NavigationService.navigate('Webview', { url, title: '' }) }}
      textStyle={TextStyles.body}
      linkStyle={styles.link}
    />
  );
}

/** Who delivers, the delivery's progress, and links to the carrier and to the vouchers. */
export function DeliveryHeader({ order, delivery }: Props) {
  const title = (
    <CustomText {...TestIds.testID(TestIds.textDeliveryBy)} role="heading" variant="heading">
      {titleOf(delivery)}
    </CustomText>
  );
  if (order.cartUsage === 'SUBSCRIPTION_MASTER') return title;

  const { status, color, time, isMailed, arrival, picture, steps, reached } = progressOf(order, delivery);
  const [tracking, vouchers] = [trackingLinkOf(order, delivery), voucherLinkOf(order, delivery)];
  const track = I18n.translate('orderHistory_detail_button_deliveryTracking');
  return (
    <>
      <View style={styles.row}>
        <View style={styles.texts}>
          {title}
          <StatusMark text={status} color={color} />
          {!!time && (
            <CustomText
              {...(!isMailed && TestIds.testID(TestIds.textDeliveryDate))}
              variant="caption"
              color="textMuted"
            >
              {time}
            </CustomText>
          )}
          {!!arrival && <CustomText variant="caption">{arrival}</CustomText>}
        </View>
        <AppImage source={OrderHistoryImages[picture]()} style={styles.picture} />
      </View>
      {steps.length > 0 && <StepBar steps={steps} reached={reached} />}
      <PaymentDue order={order} />
      {!!tracking && (
        <Button
          kind="secondary"
          label={track}
          testId={TestIds.buttonTracking}
          onPress={() => NavigationService.navigate('Webview', { url: tracking, title: track })}
        />
      )}
      {!!vouchers && (
        <Button
          kind="secondary"
          label={
            MessageCatalogue.getMessage('ORDERHISTORY_LABEL_VIRTUAL_PRODUCT_DOWNLOAD_BTN') ||
            I18n.translate('orderHistory_detail_button_download')
          }
          testId={TestIds.buttonTracking}
          onPress={() => openAddress(vouchers)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  texts: { flex: 1, gap: 2 },
  picture: { width: 52, height: 52 },
  link: { color: Palette.accent },
});
