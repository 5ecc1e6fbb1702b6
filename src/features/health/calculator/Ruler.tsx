import { useRef, useState } from 'react';
import { PanResponder, Platform, StyleSheet, View } from 'react-native';
import { keyPresses } from '@/ui/gestures/key-presses';
import { CustomText } from '@/ui/text/CustomText';
import { Palette } from '@/ui/tokens/design-tokens';
import { commit, type Range } from './formulas';

interface Props {
  label: string;
  value: number;
  range: Range;
  indicatorColor: string;
  onChangeValue(value: number): void;
}

/** Points from one mark to the next. */
const PITCH = 8;
/** The number of marks on either side of the indicator: more than the tallest ruler shows. */
const REACH = 30;

/** A vertical scale that is dragged past an indicator. Arrow keys and screen readers move it by one mark. */
export function Ruler(props: Props) {
  const { label, value, range, indicatorColor } = props;
  const latest = useRef(props);
  latest.current = props;
  const moveTo = (next: number) => latest.current.onChangeValue(commit(Math.round(next), latest.current.range));

  const [pan] = useState(() => {
    let start = value;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // The surrounding page scrolls in the same direction, and must not take over the touch.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        start = latest.current.value;
      },
      onPanResponderMove: (_, { dy }) => moveTo(start + dy / PITCH),
    });
  });

  const marks = Array.from({ length: 2 * REACH + 1 }, (_, index) => value - REACH + index).filter(
    (mark) => mark >= range.minimum && mark <= range.maximum,
  );
  return (
    <View
      {...pan.panHandlers}
      {...keyPresses({ ArrowUp: () => moveTo(value + 1), ArrowDown: () => moveTo(value - 1) })}
      accessible
      tabIndex={0}
      role="slider"
      aria-label={label}
      aria-valuemin={range.minimum}
      aria-valuemax={range.maximum}
      aria-valuenow={value}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => moveTo(value + (nativeEvent.actionName === 'increment' ? 1 : -1))}
      style={[styles.ruler, Platform.OS === 'web' && dragged]}
    >
      <View style={styles.middle}>
        {marks.map((mark) => (
          <View key={mark} style={[styles.mark, { top: (value - mark) * PITCH - MARK / 2 }]}>
            {mark % 5 === 0 && (
              <CustomText variant="caption" color="textOnDark">
                {mark}
              </CustomText>
            )}
            <View style={[styles.line, mark % 5 === 0 && styles.long]} />
          </View>
        ))}
        <View style={[styles.indicator, { backgroundColor: indicatorColor }]} />
      </View>
    </View>
  );
}

const MARK = 20;
const dragged: object = { touchAction: 'none', userSelect: 'none', cursor: 'ns-resize' };

const styles = StyleSheet.create({
  ruler: { flex: 1, alignSelf: 'stretch', minHeight: 200, justifyContent: 'center', overflow: 'hidden' },
  middle: { pointerEvents: 'none' },
  mark: { position: 'absolute', right: 0, height: MARK, flexDirection: 'row', alignItems: 'center', gap: 30 },
  line: { width: 10, height: 2, backgroundColor: Palette.divider },
  long: { width: 20 },
  indicator: { position: 'absolute', right: 0, top: -2, width: 44, height: 4, borderRadius: 2 },
});
