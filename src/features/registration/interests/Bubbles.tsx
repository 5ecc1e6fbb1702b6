import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { Concern } from './requests';

interface Props {
  label: string;
  concerns: Concern[];
  chosen?: Concern;
  onChoose(concern: Concern): void;
}

/** Mixes in a quarter of the colour, which keeps a name on it readable. */
const TINT = '40';

/** The concerns as bubbles, with a single choice. */
export function Bubbles({ label, concerns, chosen, onChoose }: Props) {
  const width = Math.max(...concerns.map(({ position }) => position.left + position.diameter)) + Spacing.large;
  return (
    <SideScroll style={styles.strip}>
      <View role="radiogroup" aria-label={label} style={[styles.field, { width }]}>
        {concerns.map((concern) => {
          const { color, diameter, left, top } = concern.position;
          const isChosen = concern === chosen;
          return (
            <CustomTouchableOpacity
              key={concern.code}
              role="radio"
              aria-checked={isChosen}
              aria-label={concern.name}
              onPress={() => onChoose(concern)}
              style={[
                styles.bubble,
                { left, top, width: diameter, height: diameter, borderRadius: diameter / 2, borderColor: color },
                isChosen && { borderWidth: 3, backgroundColor: color + TINT },
              ]}
            >
              <AppImage source={concern.iconUrl ? { uri: concern.iconUrl } : Images.ic_image()} style={styles.icon} />
              <CustomText variant="tag" numberOfLines={2} style={styles.name}>
                {concern.name}
              </CustomText>
              {isChosen && (
                <CustomText variant="bodyStrong" style={styles.tick}>
                  ✓
                </CustomText>
              )}
            </CustomTouchableOpacity>
          );
        })}
      </View>
    </SideScroll>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -Spacing.base },
  field: { height: 222, marginTop: Spacing.smaller },
  bubble: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    // The name is below the centre, where the bubble is narrower.
    paddingHorizontal: Spacing.smaller,
    borderWidth: 1.5,
    backgroundColor: Palette.surface,
  },
  icon: { width: 30, height: 30, borderRadius: 15 },
  // Beside the icon: in the name's line it would truncate a long name.
  tick: { position: 'absolute', top: '18%', right: '14%' },
  name: { textAlign: 'center' },
});
