import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { LiveVideo } from '@/records/live-stream';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { captionOf } from '../captions';
import { HostPicture } from '../HostPicture';
import { openStream } from '../open-stream';
import { loadShopItems, productQueryOf } from '../requests';
import { StatusBadge } from '../StatusBadge';
import { pictureAt } from '../videos';
import { ProductCells } from './ProductCells';

const SIDE = Theme.zeplinSize(124);

interface Props {
  mediaData: LiveVideo;
  /** Called with the product search's query for the video's products. */
  onGridViewClick: (query: string) => void;
}

/** The card of a video in a list. */
export function LiveStreamListItem({ mediaData: video, onGridViewClick }: Props) {
  const { data: items } = useLoad(() => loadShopItems(video.vid_id), video.vid_id);
  const query = productQueryOf(items ?? []);
  const label = I18n.translate('live_stream_button_products');
  return (
    <View style={styles.card}>
      <CustomTouchableOpacity role="link" onPress={() => openStream(video)} style={styles.main}>
        <CustomText variant="heading" numberOfLines={2}>
          {video.vid_title}
        </CustomText>
        <View style={styles.row}>
          <AppImage source={pictureAt(video.vid_thumbnail)} resizeMode="cover" style={styles.thumbnail}>
            <StatusBadge status={video.vid_status} />
          </AppImage>
          <ProductCells items={items} side={SIDE} />
        </View>
      </CustomTouchableOpacity>
      <View style={[styles.row, styles.foot]}>
        <HostPicture address={video.store_thumb_img} size={32} />
        <View style={styles.words}>
          <CustomText variant="captionStrong">{video.store_name}</CustomText>
          <CustomText variant="caption" color="textMuted">
            {captionOf(video)}
          </CustomText>
        </View>
        {query !== '' && (
          <Button
            kind="secondary"
            isSmall
            label={label}
            aria-label={`${label}, ${video.vid_title}`}
            onPress={() => onGridViewClick(query)}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Spacing.smaller,
    padding: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  main: { gap: Spacing.smaller },
  row: { flexDirection: 'row', gap: Spacing.smaller },
  thumbnail: { flex: 1, height: SIDE, overflow: 'hidden', borderRadius: Spacing.rounded.tiny },
  foot: { minHeight: Spacing.touch, alignItems: 'center' },
  words: { flex: 1 },
});
