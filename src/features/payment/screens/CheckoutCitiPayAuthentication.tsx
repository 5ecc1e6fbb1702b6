import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { CardPointsScreen, notNow } from '../card-points/CardPointsScreen';
import { CitiPayFlowHelper } from '../card-points/citi-pay-flow-helper';

const steps = [
  ['check_out_citi_step_verify', Images.icon_verify_identity],
  ['check_out_citi_step_choose', Images.icon_pointrove_thankyoupage],
  ['check_out_citi_step_credit', Images.citi_pay_success],
] as const;

/** Explains card points to a shopper who uses them for the first time. */
export default function CheckoutCitiPayAuthentication({
  route,
  navigation,
}: ScreenProps<'CheckoutCitiPayAuthentication'>) {
  const proceed = () => navigation.navigate('CheckoutCitiPaySmsVertification', route.params);
  return (
    <CardPointsScreen button={{ label: I18n.translate('check_out_citi_start'), onPress: proceed, secondary: notNow() }}>
      <CustomText role="heading" variant="title">
        {I18n.translate('check_out_citi_intro_title')}
      </CustomText>
      <CustomText variant="body" color="textSecondary">
        {I18n.translate('check_out_citi_intro_text')}
      </CustomText>
      <View style={styles.steps}>
        {steps.map(([caption, icon]) => (
          <View key={caption} style={styles.step}>
            <AppImage source={icon()} resizeMode="contain" style={styles.icon} />
            <CustomText variant="caption" style={styles.centred}>
              {I18n.translate(caption)}
            </CustomText>
          </View>
        ))}
      </View>
      <View>
        <CustomText variant="caption" color="textMuted" style={styles.centred}>
          {I18n.translate('check_out_citi_terms_note')}
        </CustomText>
        <Button
          kind="plain"
          label={I18n.translate('check_out_citi_terms')}
          onPress={CitiPayFlowHelper.navigateAuthTNC}
        />
      </View>
    </CardPointsScreen>
  );
}

const styles = StyleSheet.create({
  steps: {
    flexDirection: 'row',
    gap: Spacing.smaller,
    padding: Spacing.base,
    borderRadius: Spacing.rounded.base,
    backgroundColor: Palette.page,
  },
  step: { flex: 1, alignItems: 'center', gap: Spacing.smaller },
  icon: { width: 36, height: 36 },
  centred: { textAlign: 'center' },
});
