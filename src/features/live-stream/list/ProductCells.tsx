import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { LiveShopItem } from '@/records/live-stream';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { pictureAt } from '../videos';

const GRID = 4;
const GAP = Spacing.smallest;

/** A square with a video's products: a grid for four or more, else only the first. It is empty while they load. */
export function ProductCells({ items, side }: { items?: LiveShopItem[]; side: number }) {
  const square = { width: side, height: side };
  if (!items) return <View style={[styles.cell, square]} />;
  const [first] = items;
  if (!first) {
    return (
      <View style={[styles.cell, styles.centred, square]}>
        <AppImage source={PageImages.icon_shoppingCelebrate()} resizeMode="contain" style={styles.celebration} />
        <CustomText variant="caption" color="textMuted" style={styles.words}>
          {I18n.translate('live_stream_label_dontMiss')}
        </CustomText>
      </View>
    );
  }
  if (items.length < GRID) {
    return (
      <View style={[styles.cell, square]}>
        <AppImage source={pictureAt(first.image_1)} resizeMode="contain" style={styles.first} />
        <CustomText variant="tag" numberOfLines={2} style={styles.label}>
          {first.item_title}
        </CustomText>
      </View>
    );
  }
  const half = Math.floor((side - GAP) / 2);
  const more = items.length - GRID;
  return (
    <View style={[styles.grid, square]}>
      {items.slice(0, GRID).map(({ image_1 }, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is identified by its position
        <AppImage key={at} source={pictureAt(image_1)} style={[styles.cell, { width: half, height: half }]}>
          {at === GRID - 1 && more > 0 && (
            <View style={[styles.centred, styles.more]}>
              <CustomText variant="heading" color="textOnDark">{`+${more}`}</CustomText>
            </View>
          )}
        </AppImage>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  cell: { overflow: 'hidden', borderRadius: Spacing.rounded.tiny, backgroundColor: Palette.page },
  centred: { alignItems: 'center', justifyContent: 'center' },
  celebration: { width: '42%', height: '50%' },
  words: { paddingHorizontal: Spacing.smallest, textAlign: 'center' },
  first: { flex: 1, backgroundColor: Palette.surface },
  label: { padding: GAP, backgroundColor: Palette.surface },
  more: { ...StyleSheet.absoluteFill, backgroundColor: Palette.scrim },
});
