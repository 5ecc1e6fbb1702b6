import { refusalsOf } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import type { FormDefinition, FormField } from '@/records/form';
import { catalogueText } from './constraints';
import { hasRow, rowOf } from './fields';

export const getMsgCodeFromError = (failure: unknown): string | undefined =>
  refusalsOf(failure).find(({ msgCode }) => msgCode)?.msgCode;

/** `subject` is the name of a field, or its path in what was sent. */
const isAbout = ({ name, dtoFields = [] }: FormField, subject: string) =>
  name === subject || dtoFields.some((entry) => subject === entry || subject.startsWith(`${entry}.`));

export interface FieldRefusal {
  step: number;
  index: number;
  message: string;
}

/** Searches the submitted step, then the previous ones, for a field that the shopper can see. */
function refusedField(form: FormDefinition, sentStep: number, subject: string) {
  for (let step = sentStep; step >= 0; step--) {
    const fields = form.steps?.[step]?.fields ?? [];
    const index = fields.findIndex((field, at) => isAbout(field, subject) && hasRow(fields, rowOf(fields, at)));
    if (index >= 0) return { step, index };
  }
  return undefined;
}

/** The errors of a failed request, assigned to their fields. `isComplete`: no error is left to be shown elsewhere. */
export function refusalsByField(form: FormDefinition, sentStep: number, failure: unknown) {
  const errors = refusalsOf(failure);
  const refusals = errors.flatMap((error): FieldRefusal[] => {
    const refused = typeof error.subject === 'string' && refusedField(form, sentStep, error.subject);
    // The backend's own message is for developers, and in English.
    return refused ? [{ ...refused, message: catalogueText(error) || I18n.translate('form_field_refused') }] : [];
  });
  return { refusals, isComplete: errors.length > 0 && refusals.length === errors.length };
}
