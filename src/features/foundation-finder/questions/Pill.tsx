/*
 * Draws a label in a coloured capsule, followed by a dashed line that takes up the rest of the
 * row. One colour, derived from the two flags, serves both capsule and line. Reversing the row for
 * the right side makes the line point towards the middle there too.
 */
import { StyleSheet, View } from 'react-native';
import { Line, Svg } from '@/platform/svg';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { FinderColors } from '../look/colors';
import { FinderImages } from '../look/pictures';

interface Props {
  label: string;
  active: boolean;
  completed: boolean;
  /** Of the selfie, to which a dashed line leads. */
  side: 'left' | 'right';
}

/** One question's step in the progress around the selfie. */
export function Pill({ label, active, completed, side }: Props) {
  // Completed wins over active, and a step with neither flag still lies ahead. The text colour
  // looks at active alone.
  const color = completed ? FinderColors.done : active ? Palette.price : FinderColors.ahead;
  return (
    <View style={[styles.row, side === 'right' && styles.mirrored]}>
      <View style={[styles.body, { backgroundColor: color }]}>
        <CustomText variant="captionStrong" color={active ? 'textOnDark' : 'text'} numberOfLines={1}>
          {label}
        </CustomText>
        {completed && (
          <View style={styles.badge}>
            <AppImage source={FinderImages.tickMark()} style={styles.tick} />
          </View>
        )}
      </View>
      <View style={styles.line}>
        <Svg width="100%" height={6}>
          <Line x1={0} x2={200} y1={3} y2={3} stroke={color} strokeWidth={6} strokeDasharray="3 4" />
        </Svg>
      </View>
    </View>
  );
}

/**
 * The line is drawn 200 units long and clipped by its box, so the dashes keep their size instead
 * of stretching with the width. The badge is positioned absolutely and therefore does not make the
 * capsule taller.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  mirrored: { flexDirection: 'row-reverse' },
  body: {
    flexShrink: 1,
    paddingHorizontal: Spacing.small,
    paddingVertical: Spacing.smallest,
    borderRadius: Spacing.rounded.base,
  },
  line: { flex: 1, height: 6, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    top: -14,
    alignSelf: 'center',
    padding: 3,
    borderRadius: 10,
    backgroundColor: FinderColors.doneBadge,
  },
  tick: { width: 14, height: 14 },
});
