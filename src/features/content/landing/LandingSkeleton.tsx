import { StyleSheet, View } from 'react-native';
import { SkeletonBanner, SkeletonTiles } from '@/ui/states/Skeleton';
import { Theme } from '@/ui/tokens/design-tokens';

const { zeplinSize } = Theme;

/** The placeholder of a landing page. */
export const LandingSkeleton = () => (
  <View style={styles.page}>
    <SkeletonBanner height={zeplinSize(143)} />
    <SkeletonTiles isStrip count={3} />
    <SkeletonBanner height={zeplinSize(80)} />
    <SkeletonTiles />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, gap: zeplinSize(20), padding: zeplinSize(16), overflow: 'hidden' },
});
