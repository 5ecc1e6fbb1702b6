import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { gatewayLook, iconOfMode, nameOfMode } from '@/features/payment';
import { NavigationService } from '@/navigation/navigation-service';
import { getInvoiceDisplay } from '@/rules/bag/delivery-names';
import { getTotalPriceValue } from '@/rules/bag/totals';
import { useAppSelector } from '@/store/use-app-selector';
import { Card } from '@/ui/layout/Card';
import { Images } from '@/ui/pictures/images';
import type { RowProps } from '../page/types';
import { ModuleHeading } from './ModuleHeading';

/** The payment method of the cart. One that the delivery excludes is not shown as chosen. */
export function PaymentSelection({ page: { cart, payment, actions } }: RowProps) {
  const images = useAppSelector((state) => state.payment.paymentImageList) ?? [];
  const { selectedPaymentMode: mode, selectedSubPaymentGateway: gateway } = payment;
  const card = payment.selectedSavedCard?.cardNumber ?? payment.selectedOneClickPayCardMaskedCardNumber;
  const chosen = [
    mode && nameOfMode(mode),
    gateway && gatewayLook(gateway, images).name,
    card && `•••• ${card.slice(-4)}`,
  ];
  const isExcluded = mode?.dimmed === true && cart.amountToPay?.value !== 0;
  const canChoose = !marketFacts().hasWalletCards || getTotalPriceValue(cart) > 0;
  function text(): string {
    if (cart.amountToPay?.value === 0) return I18n.translate('checkout_main_label_nothingToPay');
    if (isExcluded) {
      return I18n.translate('checkout_main_label_paymentExcluded', { R1: gatewayLook(mode.code ?? '', images).name });
    }
    return chosen.filter(Boolean).join('  ') || I18n.translate('checkout_main_label_pleaseChoose');
  }
  const uri = mode && !isExcluded && iconOfMode(mode, images);
  return (
    <Card>
      <ModuleHeading
        isPrivate
        icon={uri ? { uri } : Images.icon_checkout_payment()}
        title={I18n.translate('checkout_main_label_paymentMethod')}
        text={text()}
        isWarning={isExcluded}
        onPress={canChoose ? actions.openPaymentSheet : undefined}
      />
    </Card>
  );
}

/** The recipient of the order's electronic invoice. */
export const ReceiptSelection = ({ page: { cart } }: RowProps) => (
  <Card>
    <ModuleHeading
      icon={Images.icon_checkout_receipt()}
      title={I18n.translate('checkout_receipt_title')}
      text={getInvoiceDisplay(cart) || I18n.translate('checkout_main_label_pleaseChoose')}
      onPress={() => NavigationService.navigate('CheckoutReceipt', { cartResponse: cart })}
    />
  </Card>
);
