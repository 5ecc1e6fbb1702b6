import { StyleSheet, View } from 'react-native';
import { useBottomInset } from '../layout/use-insets';
import { TestIds } from '../test-ids';
import { Palette, Spacing } from '../tokens/design-tokens';
import { Button, type ButtonProps } from './Button';

type Action = Omit<ButtonProps, 'kind' | 'isSmall' | 'isLarge'>;

export interface DockedButtonProps extends Action {
  /** The alternative to the main action, such as skipping it. */
  secondary?: Action;
}

/** The main action at the foot of a page or a sheet. `Screen` and `ModalSheet` render it from their `button`. */
export function DockedButton({ secondary, testId = TestIds.viewBottomBtn, ...main }: DockedButtonProps) {
  const inset = useBottomInset();
  return (
    <View style={[styles.row, { paddingBottom: Spacing.small + inset }]}>
      {secondary && (
        <Button
          {...secondary}
          isLarge
          kind="plain"
          style={[styles.secondary, secondary.style]}
          labelStyle={[!secondary.disabled && styles.secondaryLabel, secondary.labelStyle]}
        />
      )}
      <Button {...main} isLarge testId={testId} style={[styles.main, main.style]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.smaller, paddingTop: Spacing.small, paddingHorizontal: Spacing.base },
  main: { flex: 3 },
  secondary: { flex: 2, paddingHorizontal: 0 },
  secondaryLabel: { color: Palette.text },
});
