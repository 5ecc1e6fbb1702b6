import { StyleSheet, View } from 'react-native';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { Spacing } from '@/ui/tokens/design-tokens';

export const CampaignsPlaceholder = () => (
  <Skeleton style={styles.page}>
    <SkeletonBox width={200} />
    <View style={styles.circles}>
      {[1, 2, 3, 4, 5].map((index) => (
        <SkeletonBox key={index} width={50} height={50} style={styles.circle} />
      ))}
    </View>
    <SkeletonBox width={200} />
    <SkeletonBox height={255} style={styles.card} />
    <SkeletonBox height={255} style={styles.card} />
  </Skeleton>
);

export const CampaignPlaceholder = () => (
  <Skeleton style={styles.page}>
    <SkeletonBox height={200} style={styles.card} />
    <SkeletonBox width={200} height={20} />
    <SkeletonBox width={200} height={40} />
    <SkeletonBox height={100} style={styles.card} />
  </Skeleton>
);

const styles = StyleSheet.create({
  page: { padding: Spacing.base, gap: Spacing.base },
  circles: { flexDirection: 'row', gap: Spacing.base },
  circle: { borderRadius: 25 },
  card: { borderRadius: Spacing.rounded.small },
});
