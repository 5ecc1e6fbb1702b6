import { StyleSheet, View } from 'react-native';
import type { LiveVideo } from '@/records/live-stream';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { captionOf } from '../captions';
import { LiveStreamBridge } from '../live-stream-bridge';
import { loadShopItems } from '../requests';
import { StatusBadge } from '../StatusBadge';
import { pictureAt } from '../videos';
import { LiveStreamModuleVideo } from './LiveStreamModuleVideo';

export const ITEM_WIDTH = 263;

/** A card of the home's carousel: the preview, two of the video's products, its title and host. */
export function LiveStreamModuleItem({ item, isCurrentIndex }: { item: LiveVideo; isCurrentIndex: boolean }) {
  const { data: products = [] } = useLoad(() => loadShopItems(item.vid_id), item.vid_id);
  return (
    <CustomTouchableOpacity role="link" onPress={() => LiveStreamBridge.open(item.vid_id)} style={styles.card}>
      <View style={styles.pictures}>
        <LiveStreamModuleVideo item={item} isCurrentIndex={isCurrentIndex} />
        <View style={styles.products}>
          {products.slice(0, 2).map(({ item_id, image_1 }) => (
            <AppImage key={item_id} source={pictureAt(image_1)} resizeMode="contain" style={styles.product} />
          ))}
        </View>
        <StatusBadge status={item.vid_status} />
      </View>
      <View style={styles.words}>
        <CustomText variant="bodyStrong" numberOfLines={1}>
          {item.vid_title}
        </CustomText>
        <CustomText variant="caption" color="textMuted" numberOfLines={1}>
          {[item.store_name, captionOf(item)].filter(Boolean).join(' · ')}
        </CustomText>
      </View>
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    width: ITEM_WIDTH,
    // A single card leaves space for the tile beside it on the narrowest phones.
    flexShrink: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Palette.divider,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  pictures: { flexDirection: 'row' },
  products: { flex: 1, backgroundColor: Palette.page },
  product: { flex: 1 },
  words: { paddingVertical: Spacing.smaller, paddingHorizontal: Spacing.small },
});
