import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  kind: 'prepaid' | 'gift';
  /** The address of a gift card's picture. Without one the card has the shop's colours. */
  picture?: string;
  /** Too small, or too much covered, for texts. */
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The front of a prepaid or gift card. Its parent sets the width. */
export function CardFace({ kind, picture, isSmall, style }: Props) {
  const name = I18n.translate(kind === 'gift' ? 'eWallet_cards_label_giftCard' : 'eWallet_cards_label_prepaidCard');
  return (
    <View aria-hidden style={[styles.face, style]}>
      {picture ? (
        <AppImage source={{ uri: picture }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      ) : (
        <>
          <View style={styles.disc} />
          <AppImage source={Images.icon_tolvaryLogo()} resizeMode="contain" style={styles.logo} />
          {!isSmall && (
            <CustomText variant="bodyStrong" color="textOnDark" numberOfLines={1}>
              {name}
            </CustomText>
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  face: {
    aspectRatio: 275 / 173,
    overflow: 'hidden',
    justifyContent: 'space-between',
    padding: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.action,
  },
  disc: {
    position: 'absolute',
    top: '-45%',
    right: '-20%',
    width: '70%',
    aspectRatio: 1,
    borderRadius: 999,
    backgroundColor: Palette.brand,
  },
  logo: { width: '22%', aspectRatio: 1 },
});
