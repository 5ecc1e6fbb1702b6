import { StyleSheet, View } from 'react-native';
import { asList } from '@/basics/as-list';
import { backendUrl } from '@/config/build/build-config';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { StaticContentLookup } from '@/config/language/static-content-lookup';
import { marketFacts } from '@/config/market-facts';
import { CartInformationModule } from '@/features/bag';
import { NavigationService } from '@/navigation/navigation-service';
import { UXCam } from '@/platform/uxcam';
import type { OrderRecord } from '@/records/order';
import { lineAllows, orderAllows } from '@/rules/kinds';
import { isSent } from '@/rules/orders/delivery-kind';
import { paymentMethodOf, recipientOf } from '@/rules/orders/order-facts';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { isWebAddress } from '@/ui/html/links';
import { Card } from '@/ui/layout/Card';
import { FactRow } from '@/ui/layout/FactRow';
import { ListRow } from '@/ui/layout/ListRow';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

const MEMBER_FAQ =
  '/member-faq?uiel=Mobile&comingFrom=app%23category_9&%23question_9_2#category_9&%23questionDetail_9_2';

const t = I18n.translate;

function openRules(title: string): void {
  const faq = StaticContentLookup.getFAQ();
  const url = faq && isWebAddress(faq) ? faq : backendUrl('webShop') + MEMBER_FAQ;
  NavigationService.navigate('Webview', { url, title });
}

function paperInvoiceOf(order: OrderRecord): string {
  const number =
    BuConfigFlags.isEnableSCANDPWD() && order.customerGroupDiscountType && Order.getOrderInvoiceCode(order);
  return number ? `${t('orderHistory_detail_label_paperInvoice')}\n#${number}` : '';
}

interface Props {
  orderDetailsData: OrderRecord;
  isTrackLayout?: boolean;
}

const hasArrived = ({ deliveryConfirmDate, pickedUpDate, completeDate }: OrderRecord) =>
  Boolean(deliveryConfirmDate || pickedUpDate || completeDate);

/** What the link to the rules is about: cancelling while that is possible, then returning. */
function rulesTitleOf(order: OrderRecord): string {
  if (order.cancellable) return t('orderHistory_detail_aboutCancelReturnOrder');
  const canGoBack = hasArrived(order) && asList(order.entries).some((line) => lineAllows(line, 'return', order));
  return canGoBack ? t('orderHistory_detail_label_howToReturn') : '';
}

/** The recipient, the payment and the price of the order, and the rules for cancelling and returning it. */
export const DeliveryInvoiceModule = ({ orderDetailsData: order, isTrackLayout }: Props) => (
  <>
    <Card title={isSent(order) ? t('orderHistory_detail_title_deliveryAndPayment') : undefined}>
      <FactRow label={t('checkout_thankyou_label_deliveryMethod')} value={Order.getOrderDeliveryMethod(order)} />
      <View ref={UXCam.occludeSensitiveView} collapsable={false} style={styles.rows}>
        {(isSent(order) ? recipientOf(order) : []).map(([label, value]) => (
          <FactRow key={label + value} label={label} value={value} isPrivate />
        ))}
        <FactRow label={t('checkout_thankyou_label_paymentMethod')} value={paymentMethodOf(order)} isPrivate />
      </View>
      <FactRow label={t('orderHistory_detail_label_invoiceMethod')} value={paperInvoiceOf(order)} />
    </Card>
    <CartInformationModule isOrder ifFromOrder orderResponse={order} />
    {marketFacts().returnsInApp && !isTrackLayout && orderAllows(order, 'return') && (
      <CustomText variant="caption" color="textSecondary">
        {t('orderHistory_detail_label_about_cancel_and_return')}
      </CustomText>
    )}
    {!!rulesTitleOf(order) && (
      <Card isList>
        <ListRow title={rulesTitleOf(order)} onPress={() => openRules(rulesTitleOf(order))} />
      </Card>
    )}
  </>
);

const styles = StyleSheet.create({ rows: { gap: Spacing.small } });
