/*
 * Builds the row of service boxes from `capsulesOf`, fed with the member's results or with nothing
 * for a guest. Each capsule brings its own pictures, caption, target section and `open` action, so
 * this code only decides which of the two a press uses. The season comes from the store and the
 * other results from the `tagging` prop.
 */
import { StyleSheet, View } from 'react-native';
import type { GlowscanTaggingData } from '@/records/beauty-profile';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { BeautyImages } from '@/ui/pictures/beauty';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Palette, Spacing } from '@/ui/tokens/design-tokens';
import { CataloguePicture } from '../page/CataloguePicture';
import type { SectionName } from '../page/section-order';
import { capsulesOf } from './capsules';

interface Props {
  /**
   * Undefined when the summary did not load; the row is shown all the same.
   */
  tagging: GlowscanTaggingData | undefined;
  isMember: boolean;
  /**
   * Called for members only. A guest's press runs the capsule's own `open` instead.
   */
  onScrollTo: (section: SectionName) => void;
}

/** One box for each beauty service. It scrolls a member to its section, and opens the service for a guest. */
export function CapsuleRow({ tagging, isMember, onScrollTo }: Props) {
  // Read from the store, so a season that arrives after the first render updates the row without a
  // change of props.
  const seasonalColor = useAppSelector(({ glowscan }) => glowscan.seasonalColor);
  // The `{}` keeps a member without a summary apart from a guest: the member's call still passes
  // an object and the season, while the guest's passes no arguments at all.
  const capsules = isMember ? capsulesOf(tagging?.tab ?? {}, seasonalColor) : capsulesOf();
  // The icon's frame is rendered even without an icon, so captions start at the same height in all
  // boxes. In the caption's style list the later entry wins: a capsule's own `color` overrides the
  // colour for completed ones.
  return (
    <SideScroll contentContainerStyle={styles.row}>
      {capsules.map(({ section, open, background, icon, caption, color, isCompleted }) => (
        <CustomTouchableOpacity
          key={section}
          activeOpacity={1}
          onPress={() => (isMember ? onScrollTo(section) : open())}
          style={styles.box}
        >
          <CataloguePicture code={background} resizeMode="stretch" style={StyleSheet.absoluteFill} />
          <View style={styles.icon}>{icon && <CataloguePicture code={icon} style={styles.icon} />}</View>
          {isCompleted && <AppImage source={BeautyImages.glowscan_beautyProfil_lab_completed()} style={styles.badge} />}
          <View style={styles.foot}>
            <CustomText
              variant={isCompleted ? 'captionStrong' : 'caption'}
              numberOfLines={3}
              style={[styles.caption, isCompleted && styles.done, !!color && { color }]}
            >
              {caption}
            </CustomText>
          </View>
        </CustomTouchableOpacity>
      ))}
    </SideScroll>
  );
}

/**
 * A box of 102 with a padding of 6 on both sides leaves 90 for the caption and the icon of 72.
 * `paddingTop` overrides `padding` at the top, and `foot` takes the height that remains, so
 * captions of one to three lines are centred in it.
 */
const styles = StyleSheet.create({
  row: { paddingTop: Spacing.base, paddingHorizontal: Spacing.base, gap: Spacing.smaller },
  box: {
    width: 102,
    height: 146,
    padding: 6,
    paddingTop: Spacing.small,
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: Spacing.rounded.base,
    backgroundColor: Palette.fill,
  },
  icon: { width: 72, height: 72 },
  badge: { position: 'absolute', top: Spacing.smaller, right: Spacing.smaller, width: 20, height: 20 },
  foot: { flex: 1, justifyContent: 'center' },
  caption: { textAlign: 'center' },
  done: { color: Colors.deepSeaBlue },
});
