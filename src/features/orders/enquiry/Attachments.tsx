import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { GalleryHelper, type ImageRecord } from '@/flows/gallery-helper';
import { useAppSelector } from '@/store/use-app-selector';
import { IconButton } from '@/ui/buttons/IconButton';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { attachmentLimits, refusalOf } from './attachment-rules';

interface Props {
  photos: ImageRecord[];
  onChange: (photos: ImageRecord[]) => void;
}

const SHRINK_TO = 0.3;

/** The photos of an enquiry, and a tile that adds one while the market takes more. */
export function Attachments({ photos, onChange }: Props) {
  const limits = attachmentLimits(useAppSelector(({ store }) => store.region) ?? '');

  function take([photo]: ImageRecord[]): void {
    const refusal = refusalOf(photo, photos, limits);
    if (refusal) Dialogs.showLocal(refusal);
    else if (photo) onChange([...photos, photo]);
  }

  return (
    <View style={styles.row}>
      {photos.map((photo, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one photo may be attached twice
        <View key={index}>
          <AppImage source={{ uri: photo.path }} webp={false} resizeMode="cover" style={styles.tile} />
          <IconButton
            icon={Images.button_close()}
            label={I18n.translate('orderHistory_enquiry_button_removePhoto', { R1: String(index + 1) })}
            tintColor={Palette.textOnDark}
            onPress={() => onChange(photos.filter((_, at) => at !== index))}
            style={styles.remove}
          />
        </View>
      ))}
      {photos.length < limits.count && (
        <IconButton
          icon={Images.ic_image()}
          label={I18n.translate('orderHistory_enquiry_button_addPhoto')}
          onPress={() => GalleryHelper.openGallery(1, limits.shrinkAbove, null, take, null, SHRINK_TO)}
          style={[styles.tile, styles.add]}
        />
      )}
    </View>
  );
}

const TILE = Theme.zeplinSize(75);
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smaller },
  tile: { width: TILE, height: TILE, borderRadius: Spacing.rounded.tiny },
  add: { borderWidth: 1, borderStyle: 'dashed', borderColor: Palette.border },
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Palette.scrim,
  },
});
