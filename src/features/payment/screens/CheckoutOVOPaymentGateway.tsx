import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText, type CustomTextProps } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { waitForOvo } from '../pay/apps/wait-for-ovo';
import { usePaymentPage } from '../pay/use-payment-page';
import { goHomeAfterOrder } from '../show-result/go-home';
import { openResultPage } from '../show-result/open-result';
import { endSignUpPayment } from '../show-result/show-result';

const Line = (props: CustomTextProps) => <CustomText variant="body" style={styles.centred} {...props} />;

/** Waits while the shopper confirms the payment in their OVO app. */
export default function CheckoutOVOPaymentGateway({ route, navigation }: ScreenProps<'CheckoutOVOPaymentGateway'>) {
  const { payId = '', trimmedCode = '' } = route.params.paymentGatewayModel.postData ?? {};
  const page = usePaymentPage(navigation, route.params);
  const [failure, setFailure] = useState<string>();
  /** The request may not have reached the OVO app: the shopper must be able to leave. */
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), BuConfigFlags.getOvoWaitLimit());
    return () => clearTimeout(timer);
  }, []);

  useEffect(
    () =>
      waitForOvo(payId, trimmedCode, {
        onPaid: (orderNumber) =>
          page.end(
            () =>
              endSignUpPayment({ kind: 'paid', orderNumber }, route.params) ||
              openResultPage({ checkoutOrderNumber: orderNumber }, route.params),
          ),
        onProblem: (code) => setFailure(MessageCatalogue.getMessage(code)),
      }),
    [payId, trimmedCode, page, route.params],
  );

  const hasFailed = failure !== undefined;
  const goHome = {
    label: I18n.translate('checkout_paymentGateway_ovoPayment_waitingConfirmation_goHomeBtn_label'),
    onPress: goHomeAfterOrder,
  };
  return (
    <Screen
      title={I18n.translate('checkout_paymentGateway_title_paymentGateway')}
      back="none"
      contentStyle={styles.page}
      button={(hasFailed || isLong) && goHome}
    >
      <AppImage source={Images.iconPaymentOVOPay()} resizeMode="contain" style={styles.logo} />
      <Line color="textMuted">{I18n.translate('checkout_paymentGateway_ovoPayment_processing_label')}</Line>
      {hasFailed ? (
        <View role="alert" style={styles.panel}>
          <Line role="heading" variant="title" color="error">
            {I18n.translate('checkout_paymentGateway_ovoPayment_fail_title_label')}
          </Line>
          <Line color="textSecondary">{failure}</Line>
        </View>
      ) : (
        <View role="status" style={styles.panel}>
          <Line role="heading" variant="title">
            {I18n.translate('checkout_paymentGateway_ovoPayment_completePayment_label')}
          </Line>
          <AppImage source={PageImages.ovoPaymentLoading()} style={styles.sign} />
          <Line color="textSecondary">
            {I18n.translate('checkout_paymentGateway_ovoPayment_waitingConfirmation_label')}
          </Line>
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: Spacing.small, padding: 2 * Spacing.base },
  panel: { alignItems: 'center', gap: Spacing.small, marginTop: Spacing.base },
  logo: { width: 120, height: 80 },
  sign: { width: 80, height: 80 },
  centred: { textAlign: 'center' },
});
