/*
 * Draws the spots of the selected kind of acne over a photo, with a row of radio buttons to switch
 * between kinds. The parent holds the selected index and gets a new one through onSelect. Points
 * are matched to a kind by its keyName and moved from the photo's own coordinates to the drawn
 * size. The spots are positioned absolutely, so the parent has to place this view over the photo's
 * top left corner.
 */
import { StyleSheet, View } from 'react-native';
import type { AcneFindings } from '@/records/skin-analysis';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { readAcneLabel } from './pointers';

/**
 * The size of the picture, halved below to centre it on its point: x = 100 at a scale of 0.5 gives
 * left = 50 - 15 = 35.
 */
const SPOT = 30;

interface Props extends AcneFindings {
  scale: number;
  /** The index of the kind. */
  selected: number;
  onSelect: (index: number) => void;
}

/** The spots of one kind of acne on a photo that is drawn at `scale`, under the list of kinds. */
export function AcneView({ kinds = [], points = [], scale, selected, onSelect }: Props) {
  const kind = kinds[selected];
  // An index outside the list draws nothing, and neither does a photo without points. A kind that
  // has no points of its own still shows the row, so the shopper can choose another.
  if (!kind || points.length === 0) return null;
  return (
    <>
      {points
        .filter(({ type }) => type === kind.keyName)
        .map(({ x, y }) => (
          <AppImage
            key={`${x} ${y}`}
            testID="acneSpot"
            source={{ uri: kind.pointerImageUrl }}
            style={[styles.spot, { left: x * scale - SPOT / 2, top: y * scale - SPOT / 2 }]}
          />
        ))}
      <View role="radiogroup" style={styles.kinds}>
        {kinds.map((one, at) => {
          // "Papules (3)" is split to show the count large and the name below it, while screen
          // readers get the whole label.
          const { name, count } = readAcneLabel(one);
          return (
            <CustomTouchableOpacity
              key={one.keyName}
              role="radio"
              aria-label={one.label}
              aria-checked={at === selected}
              onPress={() => onSelect(at)}
              style={[styles.kind, at === selected && styles.selected]}
            >
              <View style={styles.count}>
                <CustomText variant="heading">{count}</CustomText>
                <AppImage source={{ uri: one.iconUrl }} style={styles.icon} />
              </View>
              <CustomText variant="caption" numberOfLines={1} adjustsFontSizeToFit>
                {name}
              </CustomText>
            </CustomTouchableOpacity>
          );
        })}
      </View>
    </>
  );
}

/**
 * The transparent border has the width of the selected one, so selecting a kind doesn't shift its
 * contents.
 */
const styles = StyleSheet.create({
  spot: { position: 'absolute', width: SPOT, height: SPOT },
  kinds: { flexDirection: 'row', gap: Spacing.smaller, padding: Spacing.base },
  kind: {
    flex: 1,
    alignItems: 'center',
    padding: Spacing.smallest,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: Spacing.rounded.small,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  selected: { borderColor: Palette.brand, backgroundColor: Palette.surface },
  count: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  icon: { width: 20, height: 20, borderRadius: 10 },
});
