import type { FieldConstraint, FormAnswer, FormDefinition, FormField, FormStepReply } from '@/records/form';
import type { Call } from '../call';
import type { Text } from '../shop/languages';
import { labels } from './labels';
import { rules } from './rules';

type Worded = 'label' | 'placeholder' | 'description' | 'additionalInfo';

/** A field as it is served, with its texts in all languages. */
export type Field = Omit<FormField, Worded> & Partial<Record<Worded, Text>> & { name: string };

/** The submitted values, by the names of the fields. */
export type Values = Record<string, string>;

export interface Step {
  id: string;
  fields: Field[] | ((call: Call) => Field[]);
  /** An earlier step may skip it, so the whole form is accepted without its values. */
  isOptional?: boolean;
  /** Runs once the fields are valid: may refuse, send a code, or return another next step than the following one. */
  accept?(call: Call, values: Values): FormStepReply | undefined;
}

export interface Form {
  id: string;
  /** For markets with different forms under one id. */
  isFor?(call: Call): boolean;
  steps: Step[];
  /**
   * Where the whole form is submitted, if not to `forms/<id>/submit`. A call of another domain validates it with
   * `checkForm`.
   */
  link?: string;
  method?: 'POST' | 'PUT' | 'PATCH' | 'GET';
  /** Runs once the fields of all steps are valid, and returns the answer. */
  submit?(call: Call, values: Values): FormAnswer | Promise<FormAnswer>;
}

type Details = Omit<Field, 'name'> & { path?: string };

/** A text field whose name is also its label and its path in the body, unless the details say otherwise. */
export function field(
  name: string,
  constraints: FieldConstraint[] = [],
  { path = name, ...details }: Details = {},
): Field {
  return {
    name,
    type: 'TEXT',
    label: labels[name],
    constraints,
    dtoFields: [path],
    dtoFieldsForDataRead: [path],
    ...details,
  };
}

export const hidden = (name: string, defaultValue = '', path = name) =>
  field(name, [], { type: 'HIDDEN', defaultValue, path });

export const title = (label: Text): Field => ({ name: 'title', type: 'TITLE', label });

/** A required choice from an option list. */
export const select = (name: string, fieldOptionType: string, details: Details = {}) =>
  field(name, [rules.chosen], { type: 'SELECT', fieldOptionType, ...details });

export const fieldsOf = (call: Call, { fields }: Step): Field[] =>
  typeof fields === 'function' ? fields(call) : fields;

export const linkOf = (form: Form) => form.link ?? `/forms/${form.id}/submit`;

/** A form in the shopper's language. */
export function formRecord(call: Call, form: Form): FormDefinition {
  const word = (text: Text | undefined) => text && call.text(text);
  return {
    id: form.id,
    submit: linkOf(form),
    requestMethod: form.method ?? 'POST',
    steps: form.steps.map((step) => ({
      id: step.id,
      submit: `/forms/${form.id}/steps/${step.id}/validate`,
      fields: fieldsOf(call, step).map((one) => ({
        ...one,
        label: word(one.label),
        placeholder: word(one.placeholder),
        description: word(one.description),
        additionalInfo: word(one.additionalInfo),
      })),
    })),
  };
}
