import { useCallback, useEffect, useRef } from 'react';
import { type LayoutRectangle, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { keyPresses } from '../gestures/key-presses';
import { useMouseDrag } from '../gestures/mouse-drag';
import { AppImage } from '../media/AppImage';
import type { ImageSource } from '../media/image-source';
import { CustomText } from '../text/CustomText';
import { Colors, Spacing, Theme, Typography } from '../tokens/design-tokens';

interface Props {
  titles: string[];
  /** One before each title. */
  icons?: ImageSource[];
  selected: number;
  onSelect: (index: number) => void;
  /** Line below the selected tab. */
  color?: string;
  /** Given to each tab, for automated tests. */
  testID?: string;
  'aria-label'?: string;
  style?: StyleProp<ViewStyle>;
}

/** Tabs in one line: a few share its width, more of them scroll. The selected one is always in view. */
export function TabsStrip({
  titles,
  icons,
  selected,
  onSelect,
  color = Colors.black,
  testID,
  style,
  ...others
}: Props) {
  const view = useRef<ScrollView>(null);
  const tabLayouts = useRef<LayoutRectangle[]>([]);
  const tabs = useRef<(View | null)[]>([]);
  const width = useRef(Theme.deviceWidth);
  useMouseDrag(view, { axis: 'x' });

  const reveal = useCallback(
    (animated: boolean) => {
      const layout = tabLayouts.current[selected];
      // In a browser a covered screen has no size.
      if (!layout?.width) return;
      const centred = layout.x + layout.width / 2 - width.current / 2;
      // Of a name that is longer than the strip, the beginning is in view.
      view.current?.scrollTo({ x: Math.max(0, Math.min(layout.x, centred)), animated });
    },
    [selected],
  );
  useEffect(() => reveal(true), [reveal]);

  const go = (index: number) => {
    if (index < 0 || index >= titles.length) return;
    onSelect(index);
    tabs.current[index]?.focus();
  };
  return (
    <ScrollView
      ref={view}
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      style={[styles.strip, style]}
      contentContainerStyle={styles.content}
    >
      <View
        role="tablist"
        {...others}
        {...keyPresses({ ArrowRight: () => go(selected + 1), ArrowLeft: () => go(selected - 1) })}
        style={styles.list}
      >
        {titles.map((title, index) => {
          const isSelected = index === selected;
          return (
            <CustomTouchableOpacity
              // biome-ignore lint/suspicious/noArrayIndexKey: titles may repeat
              key={index}
              ref={(tab) => {
                tabs.current[index] = tab;
              }}
              testID={testID}
              role="tab"
              aria-selected={isSelected}
              tabIndex={index === Math.max(selected, 0) ? 0 : -1}
              onPress={() => onSelect(index)}
              onLayout={({ nativeEvent }) => {
                const isNew = !tabLayouts.current[index]?.width;
                tabLayouts.current[index] = nativeEvent.layout;
                // The page may open on a tab beyond the edge.
                if (isNew && isSelected) reveal(false);
              }}
              style={[styles.tab, icons && styles.withIcon]}
            >
              {icons?.[index] && <AppImage source={icons[index]} style={styles.icon} />}
              <CustomText numberOfLines={1} style={[styles.title, isSelected && styles.selected]}>
                {title}
              </CustomText>
              <View style={[styles.line, isSelected && { backgroundColor: color }]} />
            </CustomTouchableOpacity>
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, backgroundColor: Colors.white },
  content: { flexGrow: 1 },
  list: { flexGrow: 1, flexDirection: 'row' },
  tab: { flexGrow: 1, minHeight: 44, paddingHorizontal: Spacing.base, alignItems: 'center', justifyContent: 'center' },
  withIcon: { flexDirection: 'row', gap: Spacing.smaller },
  icon: { width: 22, height: 22 },
  title: { fontSize: Typography.zeplin.font14, color: Colors.warmGrey },
  selected: { fontFamily: Typography.fontFamily.medium, color: Colors.black },
  line: { position: 'absolute', left: Spacing.base, right: Spacing.base, bottom: 0, height: 3, borderRadius: 2 },
});
