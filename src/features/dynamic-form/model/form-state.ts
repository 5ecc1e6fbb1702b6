import type { FormDefinition, OtpTokenInfo } from '@/records/form';
import { fieldsOf } from '../rules/fields';
import { fieldError } from '../rules/validation';

/** Never changed in place: a field that is the same record as before need not be drawn again. */
export interface FormState {
  status: 'loading' | 'ready' | 'failed';
  definition?: FormDefinition;
  nowStep: number;
  isSubmitting: boolean;
  /** The one-time code that was sent last. */
  otp?: OtpTokenInfo;
  /** By place: fields whose errors show, because they were left or their step was confirmed. */
  checked: Readonly<Record<string, true>>;
  /** By place: what the server said against a field. It stands until the field changes. */
  refusals: Readonly<Record<string, string>>;
  /** The field that should take the focus; without an index the step's first. */
  focus?: { step: number; index?: number };
}

export const placeOf = (step: number, index: number) => `${step}/${index}`;

/** The error that shows at a field now. */
export function shownError({ definition, checked, refusals }: FormState, step: number, index: number) {
  const fields = fieldsOf(definition, step);
  const field = fields[index];
  const place = placeOf(step, index);
  return refusals[place] ?? (field && checked[place] ? fieldError(field, fields) : undefined);
}
