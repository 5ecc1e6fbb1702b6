import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { FieldConstraint, FormField } from '@/records/form';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { firstNamed } from './fields';
import { matchesPattern } from './patterns';

/** Only "required" checks whether something was entered: the other constraints accept the empty text. */
function isMet({ type, parameters }: FieldConstraint, value: string, fields: FormField[]): boolean {
  switch (type) {
    case C.CONSTRAINT_TYPE_REQUIRED:
      return value.trim() !== '';
    case C.CONSTRAINT_TYPE_LENGTH:
      return value === '' || (value.length >= (parameters?.min ?? 0) && value.length <= (parameters?.max ?? Infinity));
    case C.CONSTRAINT_TYPE_PATTERN:
      return value === '' || matchesPattern(parameters?.regex, value);
    case C.CONSTRAINT_TYPE_EQUALSTO: {
      const other = firstNamed(fields, parameters?.fieldCompare);
      // Only what was entered or prefilled can be repeated, not a default.
      return other !== undefined && (other.inputValue ?? '') === value;
    }
    default:
      return true;
  }
}

/** Lowest priority first; a constraint without one keeps its position. */
function inOrder(constraints: FieldConstraint[] = []): FieldConstraint[] {
  const isRanked = ({ priority }: FieldConstraint) => Boolean(Number(priority));
  const ranked = constraints.filter(isRanked).sort((a, b) => Number(a.priority) - Number(b.priority));
  return constraints.map((constraint) => (isRanked(constraint) && ranked.shift()) || constraint);
}

/** The catalogue's text for a constraint, or for an error of the backend. */
export function catalogueText({ code, msgCode, message, errorMessage }: FieldConstraint): string {
  for (const key of [code, msgCode && `RC_${msgCode}`, msgCode, message, errorMessage]) {
    const text = key && MessageCatalogue.getHeaderAndMessage(key);
    if (text) return text;
  }
  return '';
}

const messageOf = (constraint: FieldConstraint) =>
  catalogueText(constraint) || constraint.message || constraint.msgCode;

const firstBroken = (fields: FormField[] = [], value = '', constraints: FieldConstraint[] | undefined) =>
  inOrder(constraints).find((constraint) => !isMet(constraint, value, fields));

/** The message of the first constraint that the value violates. */
export function getErrorMessageFromConstraint(
  fields: FormField[] | undefined,
  value: string | undefined,
  constraints: FieldConstraint[] | undefined,
): string | undefined {
  const broken = firstBroken(fields, value, constraints);
  return (broken && messageOf(broken)) || undefined;
}

/** The rules for a new password, to tick off while typing. A single one about its form is not shown as a list. */
export function checklistOf({ constraints }: FormField, value = '') {
  const isOfForm = ({ type }: FieldConstraint) =>
    type === C.CONSTRAINT_TYPE_LENGTH || type === C.CONSTRAINT_TYPE_PATTERN;
  const rules = inOrder(constraints).filter((rule) => isOfForm(rule) || rule.type === C.CONSTRAINT_TYPE_REQUIRED);
  if (rules.filter(isOfForm).length < 2) return undefined;
  return rules.map((rule) => ({
    ...rule,
    text: MessageCatalogue.getMessage(`RC_${rule.msgCode}`) || messageOf(rule),
    isSuccess: value !== '' && isMet(rule, value, []),
  }));
}

/** For the `customConstraint` of an `Input`: rules to tick off, or the code of the first one that is violated. */
export function genConstraintResultToConstraints(
  fields: FormField[] | undefined,
  value: string | undefined,
  constraints: FieldConstraint[] | undefined,
) {
  const broken = firstBroken(fields, value, constraints);
  return checklistOf({ constraints }, value) ?? broken?.msgCode ?? broken?.message;
}

export const getRequiredErrorCodeFromConstraints = (constraints: FieldConstraint[] | undefined): string =>
  String(constraints?.findLast(({ type }) => type === C.CONSTRAINT_TYPE_REQUIRED)?.msgCode ?? '');
