import { StyleSheet, View } from 'react-native';
import { reloadProfile } from '@/flows/member-profile';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useLoad } from '@/ui/states/page-load';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';

/** For a member whose profile could not be loaded, at a start or in a new market: without it they look like a guest. */
export function MissingProfile() {
  const load = useLoad(reloadProfile);
  if (load.status !== 'loading') {
    return (
      <View style={styles.failed}>
        <LoadFailed isFault={load.isFault} onRetry={load.reload} />
      </View>
    );
  }
  return (
    <Skeleton style={styles.loading}>
      <SkeletonBox width="50%" height={Theme.zeplinSize(20)} />
      <SkeletonBox height={Theme.zeplinSize(96)} />
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  failed: { overflow: 'hidden', borderRadius: Spacing.rounded.base },
  loading: { gap: Spacing.base },
});
