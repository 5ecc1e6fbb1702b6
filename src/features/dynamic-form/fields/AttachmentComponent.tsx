import { type Ref, useState } from 'react';
import { ActivityIndicator, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { GalleryHelper, type ImageRecord } from '@/flows/gallery-helper';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

export interface AttachmentProps {
  /** The initial photo. */
  attachment?: string;
  /** A code of the message catalogue. */
  label?: string;
  /** In kilobytes. With it a larger photo is refused; without it one above a megabyte is shrunk first. */
  maxSize?: number;
  /** Stays empty after a photo was picked. */
  disableThumbnail?: boolean;
  /** Replaces opening the photo library. */
  onPress?(): void;
  /** The photo as a data URL, and its whole record; the empty text after a delete. */
  onChange?(data: string, record?: ImageRecord): void;
  onDelete?(path: string, index: number | undefined): void;
  index?: number;
  buttonRef?: Ref<View>;
  style?: StyleProp<ViewStyle>;
}

const DEFAULT_LIMIT = 1_048_576;
const SCALE = 0.3;

/** The catalogue's code of the reason why a photo is refused. */
function refusalOf({ sourceURL = '', size }: ImageRecord, limit: number): string | undefined {
  if (Platform.OS === 'ios' && /\.HEIC[^/]*$/i.test(sourceURL)) return 'enquiry_image_type';
  return size > limit ? 'RC_R7D1084' : undefined;
}

/** One photo of the shopper's library: an empty square to press, then its thumbnail. */
export default function AttachmentComponent(props: AttachmentProps) {
  const [path, setPath] = useState(props.attachment ?? '');
  const [isReading, setReading] = useState(false);
  const label = props.label && MessageCatalogue.getMessage(props.label);

  const pick = () => {
    const hasOwnLimit = Number.isFinite(props.maxSize);
    const limit = hasOwnLimit ? Number(props.maxSize) * 1000 : DEFAULT_LIMIT;
    let wasPicked = false;
    const onPicked = () => {
      wasPicked = true;
      setReading(true);
    };
    const handlePhoto = ([record]: ImageRecord[]) => {
      setReading(false);
      if (!record) return;
      const refusal = refusalOf(record, limit);
      if (refusal) return Dialogs.showApiError(refusal);
      if (!props.disableThumbnail) setPath(record.path);
      props.onChange?.(record.data, record);
    };
    // Cancelling rejects too, but before a photo was picked.
    const fail = () => {
      setReading(false);
      if (wasPicked) Dialogs.showLocal('form_photo_unreadable');
    };
    void GalleryHelper.openGallery(1, limit, onPicked, handlePhoto, fail, SCALE, hasOwnLimit);
  };
  const remove = () => {
    props.onDelete?.(path, props.index);
    setPath('');
    props.onChange?.('');
  };

  return (
    <View style={[styles.block, props.style]}>
      {Boolean(label) && <CustomText variant="body">{label}</CustomText>}
      <View style={styles.square}>
        {path !== '' && (
          <AppImage
            source={{ uri: path }}
            webp={false}
            resizeMode="cover"
            aria-label={I18n.translate('form_photo_attached')}
            style={styles.square}
          />
        )}
        {/* One button in both states, so that the keyboard's focus stays on it. */}
        <CustomTouchableOpacity
          ref={props.buttonRef}
          aria-label={I18n.translate(path ? 'form_photo_remove' : 'form_photo_add')}
          aria-busy={isReading}
          hitSlop={path ? 10 : undefined}
          onPress={isReading ? undefined : path ? remove : () => (props.onPress ?? pick)()}
          style={[styles.centred, path ? styles.remove : [styles.square, styles.empty]]}
        >
          {isReading ? (
            <ActivityIndicator aria-hidden color={Palette.textMuted} />
          ) : (
            <AppImage
              source={path ? Images.button_close() : Images.ic_image()}
              tintColor={path ? Palette.textOnDark : Palette.textMuted}
              style={path ? styles.cross : styles.icon}
            />
          )}
        </CustomTouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginVertical: Spacing.smaller, gap: Spacing.smaller },
  square: { width: 76, height: 76, borderRadius: Spacing.rounded.tiny, backgroundColor: Palette.fill },
  centred: { alignItems: 'center', justifyContent: 'center' },
  empty: { borderWidth: 2, borderStyle: 'dashed', borderColor: Palette.border },
  remove: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: Palette.action,
  },
  icon: { width: 25, height: 25 },
  cross: { width: 14, height: 14 },
});
