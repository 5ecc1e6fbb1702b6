import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/tokens/design-tokens';

/** Parts one block from the next. */
export const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({ divider: { height: 1, backgroundColor: Colors.lineGrey } });
