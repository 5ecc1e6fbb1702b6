import { useCallback, useEffect, useRef } from 'react';
import { Platform, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { useMouseDrag } from '../gestures/mouse-drag';
import { CustomText } from '../text/CustomText';
import { Colors, Spacing, Typography } from '../tokens/design-tokens';
import { useListKeys } from './use-list-keys';

const isWeb = Platform.OS === 'web';
const ROW = 44;
/** Rows above and below the chosen one. */
const AROUND = 2;
/** A wheel that has not moved for this long has stopped; browsers report no end of a swipe. */
const REST = 120;

interface Props {
  name: string;
  texts: string[];
  index: number;
  onChange: (index: number) => void;
  /** In a browser: takes the initial focus, and is called when Enter is pressed. */
  takesFocus?: boolean;
  onEnter: () => void;
}

/** One wheel: the text in its middle is the chosen one. */
export function WheelColumn({ name, texts, index, onChange, takesFocus, onEnter }: Props) {
  const view = useRef<ScrollView>(null);
  const offset = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef({ index, onChange });
  latest.current = { index, onChange };
  const last = texts.length - 1;

  const turnTo = useCallback((row: number) => {
    offset.current = row * ROW;
    view.current?.scrollTo({ y: offset.current, animated: false });
  }, []);

  useMouseDrag(view, { axis: 'y', snap: (at) => Math.round(at / ROW) * ROW });
  useEffect(() => () => clearTimeout(timer.current), []);
  // Also when another wheel has changed this one.
  useEffect(() => {
    if (Math.round(offset.current / ROW) === index) return;
    clearTimeout(timer.current);
    turnTo(index);
  }, [index, turnTo]);

  const follow = (y: number) => {
    offset.current = y;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const next = Math.min(last, Math.max(0, Math.round(y / ROW)));
      if (next !== latest.current.index) latest.current.onChange(next);
    }, REST);
  };
  // Keys and presses take effect at once, not when the wheel has stopped: the next one may follow immediately. The
  // wheel turns even if it seems to be there: the event of an earlier turn may be still to come.
  const go = (next: number) => {
    clearTimeout(timer.current);
    turnTo(next);
    onChange(next);
  };
  const onKeyDown = useListKeys(texts, index, go, onEnter);
  return (
    <View style={styles.column}>
      <View style={styles.band} />
      <ScrollView
        ref={view}
        {...listbox}
        aria-label={name}
        {...(isWeb && { tabIndex: 0, onKeyDown })}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        onLayout={() => {
          // A slow browser reports the layout late, when another row may have been pressed.
          turnTo(latest.current.index);
          if (takesFocus && isWeb) view.current?.getScrollableNode().focus({ preventScroll: true });
        }}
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

// The parent role that "option" requires; React Native's types don't know it.
const listbox = (isWeb ? { role: 'listbox' } : {}) as object;

// Browsers snap with CSS that phones don't know.
const snaps = (isWeb ? { wheel: { scrollSnapType: 'y mandatory' }, row: { scrollSnapAlign: 'center' } } : {}) as {
  wheel?: ViewStyle;
  row?: ViewStyle;
};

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
