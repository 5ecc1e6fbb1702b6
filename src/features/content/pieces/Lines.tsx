import { StyleSheet, View } from 'react-native';
import { Colors, Theme } from '@/ui/design-tokens';

/** Parts one block from the next. */
export const Divider = () => <View style={styles.divider} />;

/** Keeps two parts of a block a few design points apart. */
export const Gap = ({ of }: { of: number }) => <View style={{ height: Theme.zeplinSize(of) }} />;

const styles = StyleSheet.create({
  divider: { height: 1, marginBottom: Theme.zeplinSize(10), backgroundColor: Colors.lineGrey },
});
