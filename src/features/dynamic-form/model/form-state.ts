import type { FormDefinition, OtpTokenInfo } from '@/records/form';
import { fieldsOf } from '../rules/fields';
import { enteredValue, fieldError } from '../rules/validation';

/** Immutable: a field that is the same object as before is not rendered again. */
export interface FormState {
  status: 'loading' | 'ready' | 'failed';
  definition?: FormDefinition;
  nowStep: number;
  isSubmitting: boolean;
  /** The one-time code that was sent last. */
  otp?: OtpTokenInfo;
  /** By index: fields whose errors are visible, because they were left or their step was confirmed. */
  checked: Readonly<Record<string, true>>;
  /** By index: the server's error for a field. It stays until the field changes. */
  refusals: Readonly<Record<string, string>>;
  /** By index: what the fields held that the shopper has changed. */
  replaced: Readonly<Record<string, string>>;
  /** The field that should take the focus; without an index the step's first. */
  focus?: { step: number; index?: number };
}

export const fieldKey = (step: number, index: number) => `${step}/${index}`;

/** The currently visible error of a field. */
export function shownError({ definition, checked, refusals }: FormState, step: number, index: number) {
  const fields = fieldsOf(definition, step);
  const field = fields[index];
  const key = fieldKey(step, index);
  return refusals[key] ?? (field && checked[key] ? fieldError(field, fields) : undefined);
}

/** The indexes of the fields that now hold something else, because of the shopper. */
export const draftOf = ({ definition, replaced }: FormState): string =>
  Object.entries(replaced)
    .filter(([key, before]) => {
      const [step = 0, index = 0] = key.split('/').map(Number);
      return enteredValue(fieldsOf(definition, step)[index]) !== before;
    })
    .map(([key]) => key)
    .join();
