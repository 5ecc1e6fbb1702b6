import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Skeleton } from '@/ui/states/Skeleton';
import { Colors, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { TAB_ROW_HEIGHT } from '../page/TabRow';

const { zeplinSize } = Theme;

const Block = ({ height }: { height: number }) => (
  <View style={[styles.block, { height: zeplinSize(height) }]} aria-hidden />
);

const Links = () => (
  <View style={styles.row} aria-hidden>
    {[0, 1, 2, 3, 4].map((index) => (
      <View key={index} style={styles.link}>
        <View style={styles.circle} />
        <View style={styles.label} />
      </View>
    ))}
  </View>
);

const Products = () => (
  <View aria-hidden>
    <View style={styles.title} />
    <View style={styles.row}>
      {[0, 1, 2].map((index) => (
        <View key={index} style={styles.product}>
          <View style={styles.picture} />
          <View style={styles.line} />
          <View style={[styles.line, styles.short]} />
        </View>
      ))}
    </View>
  </View>
);

/** Modules with a known height; the others have no placeholder. */
const shapes: Partial<Record<string, ReactNode>> = {
  ImageModule: <Block height={160} />,
  MagicModule: <Block height={200} />,
  TextModule: <Block height={34} />,
  NavigationModule: <Links />,
  FlashSalesModule: <Block height={180} />,
  HorizontalProductModule: <Products />,
};

/** A placeholder while a module's code loads. */
export const modulePlaceholder = (name: string): ReactNode => shapes[name] ?? null;

/** A placeholder for the page until its layout is loaded. */
export const HomePlaceholder = () => (
  <View style={styles.page}>
    <View style={styles.band} />
    <Block height={160} />
    <Skeleton>
      <Links />
      <Block height={180} />
      <Products />
    </Skeleton>
  </View>
);

const fill = { backgroundColor: Colors.grey, borderRadius: zeplinSize(6) };
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', paddingTop: TAB_ROW_HEIGHT },
  band: {
    ...StyleSheet.absoluteFill,
    height: TAB_ROW_HEIGHT + 100,
    borderBottomLeftRadius: 25,
    borderBottomRightRadius: 25,
    backgroundColor: Colors.primary,
  },
  block: { ...fill, borderRadius: zeplinSize(12), marginHorizontal: Spacing.base, marginVertical: 6 },
  row: { flexDirection: 'row', paddingHorizontal: Spacing.base, marginVertical: 6, gap: zeplinSize(10) },
  link: { flex: 1, height: zeplinSize(84), alignItems: 'center' },
  circle: { ...fill, width: zeplinSize(48), height: zeplinSize(48), borderRadius: zeplinSize(24) },
  label: { ...fill, width: zeplinSize(40), height: zeplinSize(10), marginTop: zeplinSize(8) },
  title: { ...fill, width: zeplinSize(120), height: zeplinSize(18), marginLeft: Spacing.base, marginTop: 10 },
  product: { width: zeplinSize(130) },
  picture: { ...fill, height: zeplinSize(130), borderRadius: zeplinSize(12) },
  line: { ...fill, height: zeplinSize(12), marginTop: zeplinSize(8) },
  short: { width: '60%' },
});
