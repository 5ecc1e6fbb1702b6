import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { mediaPicture } from './addresses';

interface Props {
  /** `image` and `arrow` are addresses of pictures. */
  layout: { image: string; title: string; subTitle: string; arrow?: string };
  buttonAction: () => void;
}

/** The banner with which other pages advertise the finder. */
export const FoundationComponent = ({ layout: { image, title, subTitle, arrow }, buttonAction }: Props) => (
  <CustomTouchableOpacity onPress={() => buttonAction()} style={styles.banner}>
    <AppImage source={mediaPicture(image)} resizeMode="contain" style={styles.image} />
    <View style={styles.texts}>
      <CustomText variant="bodyStrong">{title}</CustomText>
      <CustomText variant="caption" color="textSecondary">
        {subTitle}
      </CustomText>
    </View>
    {arrow ? <AppImage source={mediaPicture(arrow)} resizeMode="contain" style={styles.arrow} /> : null}
  </CustomTouchableOpacity>
);

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    margin: Spacing.base,
    marginBottom: 0,
    padding: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.priceTint,
  },
  image: { width: 56, height: 56 },
  texts: { flex: 1 },
  arrow: { width: 24, height: 24 },
});
