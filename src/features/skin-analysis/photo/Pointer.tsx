/*
 * Places a pressable spot on the photo, with a line and a name tag that lead away from it. The
 * quarter of the photo in which the spot lies decides the picture of the line and the side of the
 * tag. The touch area is centred on the spot, and the other parts are positioned relative to that
 * area. Pressing it opens the result page for the concern.
 */
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/navigation-service';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { BeautyImages } from '@/ui/pictures/beauty';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { getLabelByConcernCode } from '../helper/catalogue';
import { hueColors, hueOf, type PlacedPointer } from './pointers';

/**
 * Half the touch area, and so the place of the spot's centre within it.
 */
const HALF = Spacing.touch / 2;
const LABEL = 104;
/** The horizontal offset of the label from the spot. */
const ASIDE = 50;

/** A concern's spot on the photo, with a line to its name. It opens the concern's tab. */
export function Pointer({ concern, x, y, photoHeight }: PlacedPointer & { photoHeight: number }) {
  // A concern without a score is drawn in red, as the picture's name below needs a hue.
  const hue = hueOf(concern) ?? 'red';
  const side = x <= Theme.deviceWidth / 2 ? 'left' : 'right';
  // Labels point away from the middle of the face, so that they don't overlap.
  const edge = y > photoHeight / 2 ? 'bottom' : 'top';
  // The left edge of the label, in the photo's coordinates, before it is kept on the screen.
  const wanted = x + (side === 'left' ? -ASIDE : ASIDE) - LABEL / 2;
  // On a screen 390 wide, a spot at x = 100 wants -2 and gets 0, and the largest value is 286. The
  // style then subtracts x and adds HALF, to count from the touch area instead.
  const labelLeft = Math.max(0, Math.min(Theme.deviceWidth - LABEL, wanted));
  return (
    <CustomTouchableOpacity
      role="link"
      onPress={() => NavigationService.navigate('GlowscanResultPage', { concern })}
      style={[styles.pointer, { left: x - HALF, top: y - HALF }]}
    >
      <AppImage
        source={BeautyImages[`glowscan_photo_annotation_${side}_${edge}_${hue}`]()}
        style={[styles.line, { left: HALF - (side === 'left' ? 60 : 4), top: HALF - (edge === 'top' ? 28 : 4) }]}
      />
      <View style={[styles.spot, { backgroundColor: hueColors[hue] }]} />
      <View style={[styles.label, { left: labelLeft - x + HALF }, edge === 'top' ? styles.above : styles.below]}>
        <CustomText variant="captionStrong" numberOfLines={1} style={styles.name}>
          {getLabelByConcernCode(concern.concernCode)}
        </CustomText>
      </View>
    </CustomTouchableOpacity>
  );
}

/**
 * The line's picture is 64 by 32, and its offsets put the spot's centre 4 from the end that
 * touches it: 60 or 4 across, 28 or 4 down. The labels start 25 above or below that centre.
 */
const styles = StyleSheet.create({
  pointer: { position: 'absolute', width: 2 * HALF, height: 2 * HALF, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', width: 64, height: 32 },
  spot: { width: 18, height: 18, borderWidth: 3, borderRadius: 9, borderColor: Palette.surface },
  label: { position: 'absolute', width: LABEL, alignItems: 'center' },
  above: { bottom: HALF + 25 },
  below: { top: HALF + 25 },
  name: {
    overflow: 'hidden',
    paddingVertical: 2,
    paddingHorizontal: Spacing.smaller,
    borderRadius: Spacing.rounded.smaller,
    backgroundColor: Palette.surface,
  },
});
