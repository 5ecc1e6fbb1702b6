import { StyleSheet, View } from 'react-native';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { BANNER_HEIGHT } from './SwiperImage';

const { zeplinSize } = Theme;

const Strip = () => (
  <>
    <SkeletonBox width="40%" height={zeplinSize(18)} />
    <View style={styles.row}>
      <SkeletonBox width={zeplinSize(200)} height={zeplinSize(150)} />
      <SkeletonBox width={zeplinSize(200)} height={zeplinSize(150)} />
    </View>
  </>
);

export const DiscoverSkeleton = () => (
  <Skeleton>
    <SkeletonBox height={BANNER_HEIGHT} />
    <View style={styles.rest}>
      <SkeletonBox height={zeplinSize(72)} />
      <Strip />
      <Strip />
    </View>
  </Skeleton>
);

const styles = StyleSheet.create({
  rest: { gap: Spacing.base, padding: Spacing.base },
  row: { flexDirection: 'row', gap: Spacing.small },
});
