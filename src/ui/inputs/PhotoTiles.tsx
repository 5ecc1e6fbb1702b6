import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { IconButton } from '../buttons/IconButton';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { Palette, Spacing, Theme } from '../tokens/design-tokens';

interface Props {
  photos: { path: string }[];
  /** The tile that adds a photo shows while there are fewer. */
  limit: number;
  onAdd(): void;
  onRemove(index: number): void;
  /** The name of the remove buttons, where they do more than remove their own photo. */
  removeLabel?: string;
}

/** The photos that are attached to a message, and a tile that adds one. */
export const PhotoTiles = ({ photos, limit, onAdd, onRemove, removeLabel }: Props) => (
  <View style={styles.row}>
    {photos.map((photo, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: one photo may be attached twice
      <View key={index}>
        <AppImage source={{ uri: photo.path }} webp={false} resizeMode="cover" style={styles.tile} />
        <CustomTouchableOpacity
          aria-label={
            removeLabel ?? I18n.translate('orderHistory_enquiry_button_removePhoto', { R1: String(index + 1) })
          }
          onPress={() => onRemove(index)}
          style={styles.remove}
        >
          <View style={styles.badge}>
            <AppImage source={Images.button_close()} tintColor={Palette.textOnDark} style={styles.cross} />
          </View>
        </CustomTouchableOpacity>
      </View>
    ))}
    {photos.length < limit && (
      <IconButton
        icon={Images.ic_image()}
        label={I18n.translate('orderHistory_enquiry_button_addPhoto')}
        onPress={onAdd}
        style={[styles.tile, styles.add]}
      />
    )}
  </View>
);

const TILE = Theme.zeplinSize(75);
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smaller },
  tile: { width: TILE, height: TILE, borderRadius: Spacing.rounded.tiny },
  add: { borderWidth: 1, borderStyle: 'dashed', borderColor: Palette.border },
  // Larger than the badge, which stands in the photo's corner.
  remove: {
    position: 'absolute',
    top: -16,
    right: -16,
    width: Spacing.touch,
    height: Spacing.touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Palette.action,
  },
  cross: { width: 14, height: 14 },
});
