import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { PAYMENT, type SagPaymentMethod } from '@/records/scan-and-go';
import { Button } from '@/ui/buttons/Button';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Palette, Spacing } from '@/ui/tokens/design-tokens';
import { SlideToPay } from './SlideToPay';

interface Props {
  method?: SagPaymentMethod;
  showsCardLogos: boolean;
  onConfirm: () => void;
}

function Control({ method, onConfirm }: Props) {
  const R1 = method?.name ?? '';
  // Google requires its own button.
  if (method?.key === PAYMENT.ANDROID_PAY) {
    return (
      <Button
        kind="secondary"
        label={I18n.translate('scanAndGo_payment_label_buyWith', { R1 })}
        onPress={onConfirm}
        style={styles.button}
      />
    );
  }
  const slideText = (name: string) => I18n.translate('scanAndGo_payment_label_slideToPayWith', { R1: name }).trim();
  const isAlipay = method?.key === PAYMENT.ALIPAY_HK;
  const logo = (isAlipay || method?.key === PAYMENT.APPLE_PAY) && method?.icon;
  return (
    <SlideToPay
      label={slideText(R1)}
      barColor={isAlipay ? Colors.alipayBlue : Colors.black}
      trailColor={isAlipay ? Colors.alipayDarkBlue : Palette.accent}
      disabled={!method}
      onEnd={onConfirm}
    >
      <CustomText variant="bodyStrong" color="textOnDark" numberOfLines={2} style={styles.text}>
        {slideText(logo ? '' : R1)}
      </CustomText>
      {!!logo && <AppImage source={logo} resizeMode="contain" style={styles.logo} />}
    </SlideToPay>
  );
}

/** The foot of the payment sheet: the control that confirms the payment, in the look of its method. */
export const PayControl = (props: Props) => (
  <View style={styles.foot}>
    <Control {...props} />
    {props.showsCardLogos && (
      <View style={styles.logos}>
        <AppImage source={Images.payment_for_scango_verified_by_visa()} style={styles.logo} />
        <AppImage source={Images.payment_for_scango_visa_master()} style={styles.logo} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  foot: { gap: Spacing.smaller },
  button: { minHeight: 52, borderRadius: 26 },
  text: { flexShrink: 1, textAlign: 'center' },
  logos: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.smaller },
  logo: { width: 45, height: 30 },
});
