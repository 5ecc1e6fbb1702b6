import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { UXCam } from '@/platform/uxcam';
import { AppImage } from '@/ui/media/AppImage';
import { BeautyImages } from '@/ui/pictures/beauty';
import { Palette } from '@/ui/tokens/palette';

/** The analysed photo in a frame, or the lab's logo for a result without one. */
export const FramedSelfie = ({ uri, style }: { uri?: string; style: StyleProp<ViewStyle> }) => (
  <View ref={UXCam.occludeSensitiveView} style={[styles.frame, style]}>
    {uri ? (
      // Not AppImage: in a browser the report's screenshot would stretch its image instead of cropping it.
      <Image source={{ uri }} aria-label={I18n.translate('glowscan_your_selfie')} style={StyleSheet.absoluteFill} />
    ) : (
      <AppImage source={BeautyImages.glowscan_beautyProfile_glowscanLab_icon()} style={styles.sign} />
    )}
  </View>
);

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: Palette.surface,
    backgroundColor: Palette.accentTint,
  },
  sign: { width: 56, height: 56 },
});
