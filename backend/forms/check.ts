import type { FieldConstraint } from '@/records/form';
import type { Call } from '../call';
import { Refusal, Refusals } from '../refusal';
import { captchaFault } from './captcha';
import type { Field, Values } from './define';
import { fieldOptions } from './options';

const valueAt = (body: unknown, path: string): unknown =>
  path.split('.').reduce<unknown>((part, name) => (part as Record<string, unknown> | null | undefined)?.[name], body);

/** The value of a field in a body, in the app's format. */
function readValue(body: unknown, { type, dtoFields: [entry] = [] }: Field): string {
  if (!entry) return '';
  const [path = '', item] = entry.split('#');
  const sent = valueAt(body, path);
  if (type === 'CAPTCHA') return `${valueAt(sent, 'token') ?? ''}|${valueAt(sent, 'passphrase') ?? ''}`;
  if (path === 'invitationCodes') return String(valueAt(sent, '0.code') ?? '');
  if (item && !item.includes(',')) return String(Array.isArray(sent) && sent.includes(item));
  return sent === null || sent === undefined || typeof sent === 'object' ? '' : String(sent);
}

/** An invalid pattern forbids nothing. */
function matches(regex = '', value: string): boolean {
  try {
    // The Unicode mode is needed for classes such as \p{L}.
    return new RegExp(regex, /\\p\{/i.test(regex) ? 'u' : '').test(value);
  } catch {
    return true;
  }
}

function holds({ type, parameters = {} }: FieldConstraint, value: string, values: Values): boolean {
  const { min = 0, max = Infinity, regex, fieldCompare = '', valuesCompare } = parameters;
  if (type === 'required') return value.trim() !== '';
  if (type === 'equalsTo') return value === values[fieldCompare];
  if (value === '') return true;
  if (type === 'length') return value.length >= min && value.length <= max;
  if (type === 'pattern') return matches(regex, value);
  return matches(valuesCompare?.entry?.find(({ key }) => key === values[fieldCompare])?.value, value);
}

function isAsked({ dependsOnField, dependsOnFieldValueIsIn, dependsOnFieldValueIsNotIn }: Field, values: Values) {
  if (!dependsOnField) return true;
  const value = values[dependsOnField] ?? '';
  return dependsOnFieldValueIsIn?.length
    ? dependsOnFieldValueIsIn.includes(value)
    : !dependsOnFieldValueIsNotIn?.includes(value);
}

/** The code of the first error of a field. */
function faultOf(call: Call, field: Field, values: Values): string | undefined {
  const { type, specialType, constraints = [], fieldOptionType, fieldOptionParentField = '' } = field;
  const value = values[field.name] ?? '';
  if (type === 'CAPTCHA') {
    const [token = '', typed = ''] = value.split('|');
    return typed ? captchaFault(call, token, typed) : 'E150010';
  }
  if (specialType === 'REQUIRED_CHECK' && !value) return 'E150010';
  // An unchecked box counts as empty.
  const checked = type === 'CHECKBOX' && value !== 'true' ? '' : value;
  const broken = constraints.find((constraint) => !holds(constraint, checked, values));
  if (broken) return broken.msgCode ?? 'E150010';
  if (!value || !fieldOptionType) return undefined;
  const options = fieldOptions(call, fieldOptionType, values[fieldOptionParentField]);
  return options.some(({ id, label }) => value === id || value === label) ? undefined : 'E150022';
}

/** Reads the fields' values from a body, and refuses with one error for each field that is wrong. */
export function checkFields(call: Call, fields: Field[], body: unknown): Values {
  const sent = fields.filter(({ dtoFields }) => dtoFields?.length);
  const values = Object.fromEntries(sent.map((field) => [field.name, readValue(body, field)]));
  const [first, ...more] = sent.flatMap((field) => {
    const code = isAsked(field, values) && faultOf(call, field, values);
    return code ? new Refusal(code, `The field ${field.name} is not valid`, 400, { subject: field.name }) : [];
  });
  if (first) throw new Refusals(first, more);
  return values;
}

/** Runs a check of another domain, so that its refusal is assigned to a field. */
export function atField<Result>(subject: string, check: () => Result): Result {
  try {
    return check();
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    throw new Refusal(error.msgCode, error.message, error.status, { subject, ...error.more });
  }
}
