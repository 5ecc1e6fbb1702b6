import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { AnimatedLoading } from '@/ui/states/AnimatedLoading';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

/** Covers the gateway's page while the shopper pays in another app. */
export const WaitingForApp = () => (
  <View role="status" style={styles.cover}>
    <AnimatedLoading style={styles.sign} />
    <CustomText role="heading" variant="title" style={styles.centred}>
      {I18n.translate('checkout_paymentGateway_waiting_title')}
    </CustomText>
    <CustomText variant="body" color="textSecondary" style={styles.centred}>
      {I18n.translate('checkout_paymentGateway_waiting_description')}
    </CustomText>
    <CustomText variant="caption" color="textMuted" style={styles.centred}>
      {I18n.translate('checkout_paymentGateway_waiting_thanks')}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.small,
    padding: 2 * Spacing.base,
    backgroundColor: Palette.surface,
  },
  sign: { flex: 0, flexBasis: 80 },
  centred: { textAlign: 'center' },
});
