import { useEffect, useRef } from 'react';
import { Platform, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { keyPresses } from '../gestures/key-presses';
import { useMouseDrag } from '../gestures/mouse-drag';
import { CustomText } from '../text/CustomText';
import { Colors, Spacing, Typography } from '../tokens/design-tokens';

const ROW = 44;
/** Rows above and below the chosen one. */
const AROUND = 2;
/** A wheel that has not moved for so long stands still; browsers tell no end of a swipe. */
const REST = 120;

interface Props {
  name: string;
  texts: string[];
  index: number;
  onChange: (index: number) => void;
}

/** One wheel: the text in its middle is the chosen one. */
export function WheelColumn({ name, texts, index, onChange }: Props) {
  const view = useRef<ScrollView>(null);
  const offset = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef({ index, onChange });
  latest.current = { index, onChange };
  const last = texts.length - 1;

  useMouseDrag(view, { axis: 'y', snap: (at) => Math.round(at / ROW) * ROW });
  useEffect(() => () => clearTimeout(timer.current), []);
  // Also when another wheel has changed this one.
  useEffect(() => {
    if (Math.round(offset.current / ROW) !== index) view.current?.scrollTo({ y: index * ROW, animated: false });
  }, [index]);

  const follow = (y: number) => {
    offset.current = y;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const next = Math.min(last, Math.max(0, Math.round(y / ROW)));
      if (next !== latest.current.index) latest.current.onChange(next);
    }, REST);
  };
  const go = (next: number) => view.current?.scrollTo({ y: Math.min(last, Math.max(0, next)) * ROW });
  return (
    <View
      {...listbox}
      aria-label={name}
      tabIndex={0}
      {...keyPresses({
        ArrowDown: () => go(index + 1),
        ArrowUp: () => go(index - 1),
        PageDown: () => go(index + 5),
        PageUp: () => go(index - 5),
        Home: () => go(0),
        End: () => go(last),
      })}
      style={styles.column}
    >
      <View style={styles.band} />
      <ScrollView
        ref={view}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        onLayout={() => view.current?.scrollTo({ y: index * ROW, animated: false })}
        style={snaps.wheel}
        contentContainerStyle={styles.rows}
      >
        {texts.map((text, row) => (
          <CustomTouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
            key={row}
            role="option"
            aria-selected={row === index}
            tabIndex={-1}
            onPress={() => go(row)}
            style={[styles.row, snaps.row]}
          >
            <CustomText numberOfLines={1} style={[styles.text, row === index && styles.chosen]}>
              {text}
            </CustomText>
          </CustomTouchableOpacity>
        ))}
      </ScrollView>
    </View>
  );
}

// The parent that "option" asks for; React Native's types don't know it.
const listbox = { role: 'listbox' } as object;

// Browsers snap by styles that phones don't know.
const snaps = (
  Platform.OS === 'web' ? { wheel: { scrollSnapType: 'y mandatory' }, row: { scrollSnapAlign: 'center' } } : {}
) as { wheel?: ViewStyle; row?: ViewStyle };

const styles = StyleSheet.create({
  column: { flex: 1, height: ROW * (2 * AROUND + 1) },
  band: {
    position: 'absolute',
    top: ROW * AROUND,
    left: 0,
    right: 0,
    height: ROW,
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Colors.whiteTwo,
  },
  rows: { paddingVertical: ROW * AROUND },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Spacing.smallest },
  text: { fontSize: Typography.zeplin.font16, color: Colors.warmGrey },
  chosen: { fontFamily: Typography.fontFamily.medium, color: Colors.black },
});
