import { useEffect, useMemo, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ariaBusy } from '@/platform/aria-busy';
import { UXCam } from '@/platform/uxcam';
import { useDraftGuard } from '@/ui/inputs/use-draft-guard';
import { useScrollIntoView } from '@/ui/layout/PageScroll';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { type FocusChain, FormViewComponent } from './FormViewComponent';
import { type FieldExtras, FieldExtrasContext, type Focusable } from './fields/widget';
import type { FormModel } from './model/form-model';
import { draftOf } from './model/form-state';
import { useFormState } from './model/use-form';
import { fieldsOf, rowOf } from './rules/fields';

export interface FormViewProps extends FieldExtras {
  form: FormModel;
  /** Always shows this step: the page under a code sheet stays at 0. */
  nowStep?: number;
  /** The return key in the last field. */
  onSubmit?(): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

function useFocusChain(form: FormModel, step: number, onSubmit: (() => void) | undefined): FocusChain {
  const submit = useRef(onSubmit);
  useEffect(() => {
    submit.current = onSubmit;
  });
  const reveal = useScrollIntoView();
  const chain = useMemo(() => {
    const controls = new Map<number, Focusable>();
    const rows = new Map<number, View | null>();
    const goTo = (index: number) => {
      controls.get(index)?.focus();
      reveal(rows.get(index));
    };
    const next = (index: number) => {
      const fields = fieldsOf(form.definition, step);
      const following = fields.findIndex((field, at) => at > index && controls.has(at) && !field.readOnly);
      if (following < 0) submit.current?.();
      else goTo(following);
    };
    return { controls, rows, goTo, next };
  }, [form, step, reveal]);

  const focus = useFormState(form, (state) => state.focus);
  useEffect(() => {
    if (focus?.step !== step) return;
    const { controls } = chain;
    const row =
      focus.index === undefined ? Math.min(...controls.keys()) : rowOf(fieldsOf(form.definition, step), focus.index);
    chain.goTo(row);
    form.store.set({ focus: undefined });
  }, [focus, form, step, chain]);
  return chain;
}

/** The fields of one step of a server-defined form. It does not scroll: its page or sheet does. */
export function FormView({ form, nowStep, onSubmit, style, testID = 'form-view', ...extras }: FormViewProps) {
  const status = useFormState(form, (state) => state.status);
  const step = useFormState(form, (state) => nowStep ?? state.nowStep);
  const count = useFormState(form, (state) => fieldsOf(state.definition, step).length);
  const otpPrefix = useFormState(form, (state) => extras.otpPrefix ?? state.otp?.prefix);
  const chain = useFocusChain(form, step, onSubmit);
  useEffect(() => form.attach(), [form]);
  useDraftGuard(useFormState(form, draftOf));

  if (status === 'failed') return <LoadFailed onRetry={() => form.load()} />;
  const { defaultValues } = form.options;
  return (
    <View
      ref={UXCam.occludeSensitiveView}
      collapsable={false}
      testID={testID}
      aria-busy={ariaBusy(status === 'loading')}
      style={[styles.form, style]}
    >
      {status === 'loading' ? (
        [0, 1, 2, 3].map((row) => <View key={row} style={styles.placeholder} />)
      ) : (
        <FieldExtrasContext value={{ ...extras, otpPrefix, defaultValues, formId: form.definition?.id }}>
          {[...Array(count).keys()].map((index) => (
            <FormViewComponent key={`${step}/${index}`} {...{ form, step, index, chain }} />
          ))}
        </FieldExtrasContext>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: Spacing.base, paddingVertical: Spacing.smaller },
  placeholder: {
    height: 44,
    marginVertical: Spacing.base,
    borderRadius: Spacing.smaller,
    backgroundColor: Palette.fill,
  },
});
