import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { Theme } from '@/ui/tokens/design-tokens';

const { zeplinSize } = Theme;

/** The placeholder of a product that is still loading. */
export function TilePlaceholder({ isRow, style }: { isRow?: boolean; style?: StyleProp<ViewStyle> }) {
  const side = zeplinSize(112);
  return (
    <Skeleton style={style}>
      <SkeletonBox width={isRow ? side : '100%'} height={isRow ? side : 'auto'} style={styles.picture} />
      <View style={[styles.texts, isRow && styles.beside]}>
        <SkeletonBox />
        <SkeletonBox width="60%" />
        <SkeletonBox width="40%" height={zeplinSize(18)} />
      </View>
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  picture: { aspectRatio: 1, borderRadius: zeplinSize(12) },
  texts: { gap: zeplinSize(10), paddingVertical: zeplinSize(12) },
  beside: { flex: 1 },
});
