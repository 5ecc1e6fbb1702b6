/*
 * Draws a strip of round icons to choose between the overall view and a single concern. The
 * overall view is represented by undefined throughout: in the list of options, in `selected` and
 * in the call of onSelect. The parent holds the choice, and this component compares options with
 * it by identity, so `selected` must be an object from `concerns` and not a copy. A coloured ring
 * shows the band of a concern's score.
 */
import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import type { SkinConcern } from '@/records/skin-analysis';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { getLabelByConcernCode } from '../helper/catalogue';
import { iconOf, overallText } from '../result/words';
import { hueColors, hueOf } from './pointers';

interface Props {
  concerns: SkinConcern[];
  /** Undefined for all. */
  selected?: SkinConcern;
  onSelect: (concern?: SkinConcern) => void;
  /**
   * Shared by all options. It isn't told which of them was pressed.
   */
  onLongPress?: () => void;
}

/**
 * A fixed width, so that the place of an option follows from its index without measuring.
 */
const OPTION = 86;

/** Selects all concerns or one. */
export function PhotoOptions({ concerns, selected, onSelect, onLongPress }: Props) {
  const row = useRef<ScrollView>(null);
  const options = [undefined, ...concerns];
  // Brings the middle of the selected option to the middle of the screen: index 4 on a screen 390
  // wide scrolls to 4.5 * 86 - 195 = 192. It is tied to the content's size and not to the
  // selection, so a tap by itself doesn't move the strip.
  const showSelected = () =>
    row.current?.scrollTo({ x: (options.indexOf(selected) + 0.5) * OPTION - Theme.deviceWidth / 2, animated: false });
  return (
    <SideScroll ref={row} onContentSizeChange={showSelected} style={styles.strip}>
      <View role="radiogroup" style={styles.row}>
        {options.map((concern) => {
          // Without a hue the ring keeps its transparent border, so the icons stay in line.
          const hue = hueOf(concern);
          const isSelected = concern === selected;
          return (
            <CustomTouchableOpacity
              key={concern?.concernCode ?? 'overall'}
              role="radio"
              aria-checked={isSelected}
              onPress={() => onSelect(concern)}
              onLongPress={onLongPress}
              style={[styles.option, isSelected && styles.selected]}
            >
              <View style={[styles.ring, hue && { borderColor: hueColors[hue] }]}>
                <AppImage
                  source={concern ? iconOf(concern) : { uri: overallText('ICON_BUTTON') }}
                  style={styles.icon}
                />
              </View>
              <CustomText variant={isSelected ? 'captionStrong' : 'caption'} color="textOnDark" style={styles.name}>
                {concern ? getLabelByConcernCode(concern.concernCode) : overallText('PAGE_TITLE')}
              </CustomText>
            </CustomTouchableOpacity>
          );
        })}
      </View>
    </SideScroll>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  row: { flexDirection: 'row', padding: Spacing.smaller },
  option: {
    width: OPTION,
    alignItems: 'center',
    gap: Spacing.smallest,
    paddingVertical: Spacing.smaller,
    borderRadius: Spacing.rounded.small,
  },
  selected: { backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  ring: { padding: 3, borderWidth: 3, borderRadius: 30, borderColor: 'transparent' },
  icon: { width: 46, height: 46 },
  name: { textAlign: 'center' },
});
