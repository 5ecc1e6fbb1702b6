import { StyleSheet, View } from 'react-native';
import { Palette, Spacing } from '../tokens/design-tokens';

/** The handle at the top of a sheet, which shows that it can be pulled. */
export const SheetGrip = () => <View style={styles.grip} />;

const styles = StyleSheet.create({
  grip: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: Spacing.smaller,
    borderRadius: 2,
    backgroundColor: Palette.border,
  },
});
