import { Platform, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';

/** Opens the member card before the shop has loaded, for shoppers who are already at the till. */
export function ShowQRButton({ onPress }: { onPress: () => void }) {
  const lines = [I18n.translate('splash_qr_button_show'), I18n.translate('splash_qr_button_card')];
  return (
    <View style={styles.column} pointerEvents="box-none">
      <CustomTouchableOpacity onPress={onPress} aria-label={lines.join(' ')} style={styles.area}>
        <AppImage source={Images.splash_show_qr_button()} style={styles.button} />
        {lines.map((line) => (
          <CustomText key={line} style={styles.text}>
            {line}
          </CustomText>
        ))}
      </CustomTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  area: { alignItems: 'center' },
  button: {
    width: Theme.zeplinSize(80),
    height: Theme.zeplinSize(80),
    marginTop: ScreenDimensions.screenHeight * (Platform.OS === 'ios' ? 0.65 : 0.6),
    marginBottom: Spacing.smaller,
  },
  text: { fontFamily: Typography.fontFamily.bold, fontSize: Typography.zeplin.font18, color: Colors.white },
});
