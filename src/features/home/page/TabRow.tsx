import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { clamp } from '@/basics/geometry';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Theme, Typography } from '@/ui/tokens/design-tokens';
import type { HomeTabInfo } from '../layout/home-model';

/** Not scaled: the page moves up by just this much when the row hides. */
export const TAB_ROW_HEIGHT = 35;

/** A colour that can take an alpha at its end. Android would draw a gradient with an invalid colour as a black box. */
const withAlpha = /^#[\da-f]{6}$/i;

interface Props {
  routes: HomeTabInfo[];
  index: number;
  /** The tab that determines the row's colours. */
  colours: Omit<HomeTabInfo, 'key' | 'title' | 'configJson'>;
  onSelect: (index: number) => void;
}

/** The titles of the home's tabs. They fade out at the end while there are more to scroll to. */
export function TabRow({ routes, index, colours, onSelect }: Props) {
  const row = useRef<ScrollView>(null);
  /** The share of the row that is still to scroll, 0 to 1. */
  const [rest, setRest] = useState(0);
  const width = useRef({ content: 0, window: 0 });
  const { bgColor, tabBgColor, tabTextColor, selectedTabTextColor } = colours;

  const measure = (x: number) => {
    const hidden = width.current.content - width.current.window;
    const share = hidden > 0 ? 1 - x / hidden : 0;
    setRest(clamp(Math.round(share * 100) / 100, 0, 1));
  };
  useEffect(() => {
    if (index <= 1) row.current?.scrollTo({ x: 0 });
    if (index === routes.length - 1) row.current?.scrollToEnd();
  }, [index, routes.length]);

  const fade = index === routes.length - 1 ? 0 : rest >= 0.2 ? 1 : rest;
  return (
    <View style={[styles.row, { backgroundColor: bgColor }]}>
      <SideScroll
        ref={row}
        role="tablist"
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => {
          width.current.window = nativeEvent.layout.width;
          measure(0);
        }}
        onContentSizeChange={(content) => {
          width.current.content = content;
          measure(0);
        }}
        onScroll={({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => measure(nativeEvent.contentOffset.x)}
        contentContainerStyle={styles.content}
      >
        {routes.map((route, tab) => {
          const isSelected = tab === index;
          return (
            <CustomTouchableOpacity
              key={route.key}
              {...TestIds.testID(TestIds.homePageTopTabBar)}
              role="tab"
              aria-selected={isSelected}
              hitSlop={reach}
              onPress={() => onSelect(tab)}
              style={[styles.tab, isSelected && { backgroundColor: tabBgColor }]}
            >
              <CustomText style={[styles.title, { color: isSelected ? selectedTabTextColor : tabTextColor }]}>
                {route.title}
              </CustomText>
            </CustomTouchableOpacity>
          );
        })}
      </SideScroll>
      {withAlpha.test(bgColor) && (
        <LinearGradient
          colors={[`${bgColor}00`, bgColor]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[styles.fade, { opacity: fade }]}
        />
      )}
    </View>
  );
}

const { zeplinSize } = Theme;
const TAB_HEIGHT = 27;
/** The hit slop of a tab fills the row's height. */
const reach = (TAB_ROW_HEIGHT - TAB_HEIGHT) / 2;
const styles = StyleSheet.create({
  // One point is covered by the page's band: on some screens a seam would be visible between the two.
  row: { height: TAB_ROW_HEIGHT + 1, marginBottom: -1 },
  content: { alignItems: 'center', paddingHorizontal: zeplinSize(10), gap: zeplinSize(2) },
  tab: { height: TAB_HEIGHT, justifyContent: 'center', paddingHorizontal: zeplinSize(12), borderRadius: 14 },
  title: { fontSize: Typography.zeplin.font14, fontFamily: Typography.fontFamily.medium },
  fade: { position: 'absolute', right: 0, top: 0, bottom: 0, width: zeplinSize(48), pointerEvents: 'none' },
});
