import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, Theme } from '@/ui/design-tokens';

/** The tile of a product that is still to come. */
export function TilePlaceholder({ isRow, style }: { isRow?: boolean; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={style} aria-hidden>
      <View style={[styles.fill, isRow ? styles.rowPicture : styles.picture]} />
      <View style={isRow && styles.texts}>
        <View style={[styles.fill, styles.line]} />
        <View style={[styles.fill, styles.line, styles.short]} />
        <View style={[styles.fill, styles.line, styles.price]} />
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  fill: { borderRadius: zeplinSize(6), backgroundColor: Colors.grey },
  picture: { width: '100%', aspectRatio: 1, borderRadius: zeplinSize(12) },
  rowPicture: { width: zeplinSize(112), height: zeplinSize(112), borderRadius: zeplinSize(12) },
  texts: { flex: 1 },
  line: { height: zeplinSize(12), marginTop: zeplinSize(10) },
  short: { width: '60%' },
  price: { width: '40%', height: zeplinSize(18), marginTop: zeplinSize(24) },
});
