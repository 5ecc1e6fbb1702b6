import { StyleSheet, View } from 'react-native';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';

/** The shape of the picture, the name and the price. */
export const PagePlaceholder = () => (
  <Skeleton>
    <SkeletonBox height={Theme.deviceWidth * 0.7 + Spacing.large} style={styles.picture} />
    <View style={styles.lines}>
      <SkeletonBox width="30%" />
      <SkeletonBox width="85%" height={20} />
      <SkeletonBox width="40%" height={28} />
      <SkeletonBox width="55%" />
    </View>
  </Skeleton>
);

const styles = StyleSheet.create({
  picture: { borderRadius: 0 },
  lines: { marginTop: Spacing.touch, padding: Spacing.base, gap: Spacing.small },
});
