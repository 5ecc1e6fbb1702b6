import type { FormField } from '@/records/form';
import { fieldsOf, fieldValue, withFields } from '../rules/fields';
import { type FormState, fieldKey } from './form-state';
import { OptionLists } from './option-lists';

/** The state of one form, and its subscribers. The view's rows read it; screens use `FormModel`. */
export class FormStore {
  state: FormState = { status: 'loading', nowStep: 0, isSubmitting: false, checked: {}, refusals: {}, replaced: {} };
  private listeners = new Set<() => void>();

  readonly lists = new OptionLists({
    definition: () => this.state.definition,
    changeAt: (step, index, change) =>
      this.changeFields(step, (fields) => fields.map((field, at) => (at === index ? change(field) : field))),
  });

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  set(change: Partial<FormState>): void {
    this.state = { ...this.state, ...change };
    for (const listener of [...this.listeners]) listener();
  }

  /** Every change of a field comes through here: its server error is removed, and dependent lists are updated. */
  changeFields(step: number, change: (fields: FormField[]) => FormField[]): void {
    const { definition } = this.state;
    if (!definition?.steps?.[step]) return;
    const before = fieldsOf(definition, step);
    const fields = change(before);
    const refusals = { ...this.state.refusals };
    fields.forEach((field, index) => {
      if (fieldValue(field) !== fieldValue(before[index])) delete refusals[fieldKey(step, index)];
    });
    this.set({ definition: withFields(definition, step, fields), refusals });
    this.lists.followParents();
  }

  showErrors(step: number, indexes: number[]): void {
    const keys = indexes.map((index) => [fieldKey(step, index), true as const]);
    this.set({ checked: { ...this.state.checked, ...Object.fromEntries(keys) } });
  }

  hideErrors(step: number): void {
    const kept = Object.entries(this.state.checked).filter(([key]) => !key.startsWith(`${step}/`));
    this.set({ checked: Object.fromEntries(kept) });
  }
}
