import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { FoundationFinderBrand } from '@/records/foundation-finder';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { mediaPicture } from '../addresses';

interface Props {
  /** Without one the tile means any brand. */
  brand?: FoundationFinderBrand;
  selected: boolean;
  onPress: (brand?: FoundationFinderBrand) => void;
}

export function BrandButton({ brand, selected, onPress }: Props) {
  const name = brand ? brand.name : I18n.translate('foundationFinder_brandSelectionPage_noPreference');
  return (
    <CustomTouchableOpacity
      role="radio"
      aria-checked={selected}
      aria-label={name}
      onPress={() => onPress(brand)}
      style={[styles.tile, selected && styles.chosen]}
    >
      {brand?.img_url ? (
        <AppImage source={mediaPicture(brand.img_url)} resizeMode="contain" style={StyleSheet.absoluteFill} />
      ) : (
        <CustomText variant="caption" style={styles.name}>
          {name}
        </CustomText>
      )}
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: Math.floor((Theme.deviceWidth - 2 * Spacing.base - 2 * Spacing.small) / 3),
    height: 60,
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: Palette.surface,
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Palette.surface,
  },
  chosen: { borderColor: Palette.price },
  name: { paddingHorizontal: Spacing.smallest, textAlign: 'center' },
});
