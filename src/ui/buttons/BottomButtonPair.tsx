import { StyleSheet, View } from 'react-native';
import { TestIds } from '../test-ids';
import { CustomText } from '../text/CustomText';
import { Colors, DesignTokens, Spacing, Typography } from '../tokens/design-tokens';
import { CustomTouchableOpacity } from './CustomTouchableOpacity';

interface Choice {
  label: string;
  onPress: () => void;
  testId?: string;
}

function Button({ label, onPress, testId, isMain }: Choice & { isMain?: boolean }) {
  return (
    <CustomTouchableOpacity
      {...(testId && TestIds.testID(testId))}
      onPress={onPress}
      style={[styles.button, isMain ? styles.main : styles.other]}
    >
      <CustomText numberOfLines={1} style={[styles.label, isMain && styles.mainLabel]}>
        {label}
      </CustomText>
    </CustomTouchableOpacity>
  );
}

/** A page's main action, docked as a `BottomButton` is, and beside it the way to do without. */
export function BottomButtonPair({ main, other }: { main: Choice; other: Choice }) {
  return (
    <View style={styles.row}>
      <Button {...other} />
      <Button {...main} isMain />
    </View>
  );
}

const { bottomButton } = DesignTokens.Buttons;
const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, bottom: 0, flexDirection: 'row' },
  button: { ...bottomButton, width: 'auto', paddingHorizontal: Spacing.smaller },
  main: { flex: 3 },
  other: { flex: 2, backgroundColor: Colors.transparent },
  label: { fontFamily: Typography.fontFamily.medium, fontSize: Typography.zeplin.font16 },
  mainLabel: { fontFamily: Typography.fontFamily.bold, color: Colors.white },
});
