import { Platform, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/i18n';
import { AppImage } from '@/ui/AppImage';
import { CustomText } from '@/ui/CustomText';
import { CustomTouchableOpacity } from '@/ui/CustomTouchableOpacity';
import { Colors, Spacing, Theme, Typography } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import { ScreenDimensions } from '@/ui/screen-dimensions';

/** The member card at hand before the shop has opened: for who is already standing at the till. */
export function ShowQRButton({ onPress }: { onPress: () => void }) {
  const lines = [I18n.translate('splash_qr_button_show'), I18n.translate('splash_qr_button_card')];
  return (
    <View style={styles.column} pointerEvents="box-none">
      <CustomTouchableOpacity onPress={onPress} aria-label={lines.join(' ')}>
        <AppImage source={Images.splash_show_qr_button()} style={styles.button} />
      </CustomTouchableOpacity>
      {lines.map((line) => (
        <CustomText key={line} style={styles.text}>
          {line}
        </CustomText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  button: {
    width: Theme.zeplinSize(80),
    height: Theme.zeplinSize(80),
    marginTop: ScreenDimensions.screenHeight * (Platform.OS === 'ios' ? 0.65 : 0.6),
    marginBottom: Spacing.smaller,
  },
  text: { fontFamily: Typography.fontFamily.bold, fontSize: Typography.zeplin.font18, color: Colors.white },
});
