import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { loadShopItems } from '@/features/live-stream';
import { AppImage } from '@/ui/media/AppImage';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { DiscoverImages } from '../pictures';

const SHOWN = 3;

/** The first products of a video. The row keeps its height while it is empty, so that the card does not jump. */
export function VideoProducts({ videoId }: { videoId: string }) {
  const { data: items } = useLoad(() => loadShopItems(videoId), videoId);
  const more = (items?.length ?? 0) - SHOWN;
  return (
    <View style={styles.row}>
      {items?.length === 0 && (
        <>
          <AppImage source={DiscoverImages.celebration} style={styles.celebration} />
          <CustomText variant="caption" color="textMuted" style={styles.words}>
            {I18n.translate('live_stream_label_dontMiss')}
          </CustomText>
        </>
      )}
      {items?.slice(0, SHOWN).map(({ image_1 }, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <AppImage key={at} source={{ uri: image_1 }} style={styles.product}>
          {at === SHOWN - 1 && more > 0 && (
            <View style={styles.more}>
              <CustomText variant="heading" color="textOnDark">{`+${more}`}</CustomText>
            </View>
          )}
        </AppImage>
      ))}
    </View>
  );
}

const { zeplinSize } = Theme;
const side = zeplinSize(60);
const styles = StyleSheet.create({
  row: { height: side, flexDirection: 'row', alignItems: 'center', gap: zeplinSize(9) },
  product: { width: side, height: side, borderRadius: Spacing.rounded.tiny, backgroundColor: Palette.page },
  more: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: Palette.scrim },
  celebration: { width: zeplinSize(36), height: zeplinSize(36) },
  words: { flex: 1 },
});
