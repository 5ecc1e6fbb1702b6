import { memo, useMemo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { Focusable } from './fields/widget';
import { widgetOf } from './fields/widgets';
import type { FormModel } from './model/form-model';
import { type FormState, shownError } from './model/form-state';
import { useFormState } from './model/use-form';
import { countryCodeIndex, displayText, fieldsOf, fieldValue, hasRow, isRequired } from './rules/fields';

/** The controls of a step by the index of their fields, for moving the focus. */
export interface FocusChain {
  controls: Map<number, Focusable>;
  /** What is scrolled into view with a control, including its label and its message. */
  rows: Map<number, View | null>;
  next(index: number): void;
}

interface Props {
  form: FormModel;
  step: number;
  index: number;
  chain: FocusChain;
}

/** One field. It subscribes to the form itself, so that typing only re-renders the field that is edited. */
export const FormViewComponent = memo(function FormViewComponent({ form, step, index, chain }: Props) {
  const all = (state: FormState) => fieldsOf(state.definition, step);
  const field = useFormState(form, (state) => (hasRow(all(state), index) ? all(state)[index] : undefined));
  const value = useFormState(form, (state) => displayText(all(state)[index] ?? {}, all(state)));
  const codeIndex = useFormState(form, (state) => countryCodeIndex(all(state), index));
  const codeField = useFormState(form, (state) => all(state)[codeIndex]);
  const error = useFormState(form, (state) => shownError(state, step, index) ?? shownError(state, step, codeIndex));

  const { onCodeChange, rowRef, ...handlers } = useMemo(
    () => ({
      onChange: (entered: string) => form.enter(step, index, entered),
      onCodeChange: (entered: string) => form.enter(step, codeIndex, entered),
      onBlur: () => form.store.showErrors(step, [index]),
      onSubmitEditing: () => chain.next(index),
      reloadOptions: () => form.store.lists.reload(step, codeIndex < 0 ? index : codeIndex),
      rowRef: (row: View | null) => void chain.rows.set(index, row),
      ref: (control: Focusable | null) => {
        if (control) chain.controls.set(index, control);
        else chain.controls.delete(index);
      },
    }),
    [form, step, index, codeIndex, chain],
  );

  if (!field) return null;
  const Widget = widgetOf(field);
  const countryCode = codeField && { field: codeField, value: fieldValue(codeField), onChange: onCodeChange };
  return (
    <View
      ref={rowRef}
      collapsable={false}
      style={Array.isArray(field.style) && field.style.map((name) => styles[name])}
    >
      <Widget {...{ field, value, error, countryCode }} isRequired={isRequired(field)} {...handlers} />
    </View>
  );
});

/** Values for a field's `style` in a definition. */
const styles: Record<string, ViewStyle> = StyleSheet.create({
  spaceAbove: { marginTop: Spacing.base },
  spaceBelow: { marginBottom: Spacing.base },
  indented: { marginLeft: Spacing.larger },
});
