/*
 * Presents the entries of `choices` as tiles and opens `SignUpMobile_SG` for the one that is
 * tapped. A choice supplies both its looks and the values that the next page needs, so this page
 * holds no condition on which tile was pressed. Nothing is requested or stored here; the invite
 * code and the later destination are simply passed through.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { BenefitsLink } from '../singapore/BenefitsLink';
import { type Choice, choices } from '../singapore/choices';

/** Singapore's first page of a registration: activate a card from a store, or join without one. */
export default function SignUpLanding_SG({ route }: ScreenProps<'SignUpLanding_SG'>) {
  // The route may be opened without params, in which case neither value is handed on.
  const { inviteCode, screenName } = route.params ?? {};
  // `formIndex` decides which form the next page shows: 0 activates a card, another value
  // registers. The card offer starts unselected for both tiles, so buying one takes a deliberate
  // choice on the registration form.
  const open = ({ signType, formIndex }: Choice) =>
    NavigationService.push('SignUpMobile_SG', {
      signType,
      formIndex,
      isBuyCardSelected: false,
      inviteCode,
      screenName,
    });

  // `formIndex` doubles as the React key, so two choices must not share one. The pictures are
  // functions that are called while rendering, whereas the colours are plain values handed to the
  // gradient.
  return (
    <Screen testID="SignUpLanding_SG" title={I18n.translate('general_register')} isPadded>
      <View style={styles.row}>
        <CustomText role="heading" variant="headline" style={styles.heading}>
          {I18n.translate('sg_signup_landing_title')}
        </CustomText>
        <AppImage source={PageImages.sg_signup_img_1()} resizeMode="contain" style={styles.ornament} />
      </View>
      <View style={styles.row}>
        {choices.map((choice) => (
          <CustomTouchableOpacity key={choice.formIndex} onPress={() => open(choice)} style={styles.tile}>
            <LinearGradient colors={choice.colors} style={styles.face}>
              <AppImage source={choice.picture()} resizeMode="contain" style={styles.picture} />
              <CustomText variant="title">{I18n.translate(choice.tile.title)}</CustomText>
              <CustomText variant="bodyStrong">{I18n.translate(choice.tile.subtitle)}</CustomText>
              <CustomText variant="caption">{I18n.translate(choice.tile.text)}</CustomText>
            </LinearGradient>
          </CustomTouchableOpacity>
        ))}
      </View>
      <View style={styles.link}>
        <BenefitsLink />
      </View>
    </Screen>
  );
}

/**
 * The row stretches both tiles to the height of the taller one, and `flexGrow` on `face` makes the
 * gradient fill that height. Without it, the tile with the shorter text would end in a blank
 * strip. `minHeight` is a lower bound, so long translations can still make the tiles grow, and
 * `flex: 1` on `tile` keeps their widths equal.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.small },
  heading: { flex: 1, alignSelf: 'center' },
  ornament: { width: Theme.zeplinSize(112), height: Theme.zeplinSize(112) },
  tile: { flex: 1 },
  face: {
    flexGrow: 1,
    gap: Spacing.smallest,
    minHeight: 270,
    padding: Spacing.small,
    borderRadius: Spacing.rounded.base,
  },
  picture: { width: '100%', height: Theme.zeplinSize(104), marginBottom: Spacing.smaller },
  link: { alignItems: 'flex-end' },
});
