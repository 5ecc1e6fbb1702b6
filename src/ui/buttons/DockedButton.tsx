import { StyleSheet, View } from 'react-native';
import { useBottomInset } from '../layout/use-insets';
import { TestIds } from '../test-ids';
import { Palette, Spacing, TextStyles, Theme, Typography } from '../tokens/design-tokens';
import { Button, type ButtonProps } from './Button';

type Action = Omit<ButtonProps, 'kind' | 'isSmall'>;

export interface DockedButtonProps extends Action {
  /** Beside the main action, the way to do without it. */
  secondary?: Action;
}

/** The main action at the foot of a page or a sheet. `Screen` and `ModalSheet` draw it from their `button`. */
export function DockedButton({ secondary, testId = TestIds.viewBottomBtn, ...main }: DockedButtonProps) {
  const inset = useBottomInset();
  const size = { minHeight: HEIGHT + inset, paddingBottom: Spacing.smallest + inset };
  return (
    <View style={styles.row}>
      {secondary && (
        <Button
          {...secondary}
          kind="plain"
          style={[styles.secondary, size, secondary.style]}
          labelStyle={[TextStyles.heading, !secondary.disabled && styles.secondaryLabel, secondary.labelStyle]}
        />
      )}
      <Button
        {...main}
        testId={testId}
        style={[styles.main, secondary ? styles.beside : styles.alone, size, main.style]}
        labelStyle={[styles.mainLabel, main.labelStyle]}
      />
    </View>
  );
}

const HEIGHT = Theme.zeplinSize(56);
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
  main: { paddingHorizontal: Spacing.base, borderRadius: 0, borderTopLeftRadius: Spacing.rounded.base },
  alone: { width: '89%' },
  beside: { width: '60%' },
  secondary: { width: '40%' },
  mainLabel: { ...TextStyles.heading, fontFamily: Typography.fontFamily.bold },
  secondaryLabel: { color: Palette.text },
});
