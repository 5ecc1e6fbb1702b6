import { StyleSheet, View } from 'react-native';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { Spacing } from '@/ui/tokens/design-tokens';

export const ProfilePlaceholder = () => (
  <Skeleton style={styles.page}>
    <SkeletonBox height={280} style={styles.card} />
    <View style={styles.capsules}>
      {[1, 2, 3, 4].map((key) => (
        <SkeletonBox key={key} width={102} height={146} style={styles.card} />
      ))}
    </View>
    <SkeletonBox height={200} style={styles.card} />
  </Skeleton>
);

const styles = StyleSheet.create({
  page: { padding: Spacing.base, gap: Spacing.base },
  capsules: { flexDirection: 'row', gap: Spacing.smaller },
  card: { borderRadius: Spacing.rounded.base },
});
