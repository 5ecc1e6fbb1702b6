import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { PlainBanner } from '@/ui/media/PlainBanner';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  image?: string;
  label?: string;
  /** Without it the banner is only a picture. */
  onPress?: () => void;
  testID?: string;
}

/** A banner between the page's margins. */
export function WideBanner({ image, label, onPress, testID }: Props) {
  const picture = <AppImage source={{ uri: image }} style={styles.picture} />;
  return (
    <View testID={testID} style={styles.banner}>
      {onPress ? (
        <CustomTouchableOpacity
          role="link"
          aria-label={label || I18n.translate('promotion_main_title')}
          onPress={() => onPress()}
        >
          {picture}
        </CustomTouchableOpacity>
      ) : (
        picture
      )}
    </View>
  );
}

/** As high as the banner, while it loads. With a title it stays: no banner came. */
export const WideBannerPlace = ({ title }: { title?: string }) => (
  <View style={styles.banner}>
    {title ? <PlainBanner title={title} style={styles.picture} /> : <View style={styles.picture} />}
  </View>
);

const styles = StyleSheet.create({
  banner: { marginHorizontal: Spacing.base },
  picture: { aspectRatio: 343 / 155, borderRadius: Spacing.rounded.small },
});
