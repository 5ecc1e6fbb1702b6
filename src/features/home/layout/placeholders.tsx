import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MemberSession } from '@/session/member-session';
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
  <View style={styles.strip} aria-hidden>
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

/** The heights of modules, without their margins. The layout's entry may name another one. */
const heights: Partial<Record<string, number>> = {
  ImageModule: 160,
  MagicModule: 200,
  TextModule: 34,
  ClassifyModule: 120,
  FlashSalesModule: 180,
  ExpressEntryPointModule: 59,
  TopTenModule: 112,
  InspiredByYourBrowsingModule: 114,
  MostFavouritedBrandModule: 331,
  MakeUpBrandingModule: 388,
  LiveStreamModule: 265,
  BeautyProfileModule: 156,
};

/**
 * Keeps a module's place until its code and its content are there, so that what stands below it does not move under the
 * shopper's finger.
 */
export function modulePlaceholder(name: string, ownHeight: unknown): ReactNode {
  if (name === 'NavigationModule') return <Links />;
  if (name === 'HorizontalProductModule') return <Products />;
  // Only members with a card get it.
  if (name === 'InspiredByYourBrowsingModule' && !MemberSession.getMemberNumber()) return null;
  // Members may have results, of any height: what follows begins out of sight.
  if (name === 'BeautyProfileModule' && MemberSession.isLogin()) return <Block height={480} />;
  const height = typeof ownHeight === 'number' ? ownHeight : heights[name];
  return height ? <Block height={height} /> : null;
}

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

/** Of a strip of products, with its margins. */
const STRIP_HEIGHT = zeplinSize(351);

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
  strip: { height: STRIP_HEIGHT },
  title: { ...fill, width: zeplinSize(120), height: zeplinSize(18), marginLeft: Spacing.base, marginTop: 10 },
  product: { width: zeplinSize(130) },
  picture: { ...fill, height: zeplinSize(130), borderRadius: zeplinSize(12) },
  line: { ...fill, height: zeplinSize(12), marginTop: zeplinSize(8) },
  short: { width: '60%' },
});
