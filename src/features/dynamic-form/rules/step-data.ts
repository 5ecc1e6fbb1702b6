import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { FormField } from '@/records/form';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { atPath, captchaRecord, mergeBodies, nest, type RequestBody } from './body';
import { fieldsOf, fieldValue, firstNamed, isAllowedBy, type MaybeForm } from './fields';

/** A request of a form: the link, the body and, for the last one, the method. */
export interface RequestEntry {
  api?: string;
  params?: RequestBody;
  requestMethod?: string;
  /** As in the form's definition. */
  market?: string;
}

type Value = string | undefined;

/** "x.communication#A,B" sends a constant list; an empty date of birth is null. */
function lastOfSeveral(name: string, value: Value): RequestBody {
  if (name.startsWith(C.FORM_VIEW_CONSTRAINTS_TYPE_COMMUNICATION) && name.includes(',')) {
    const [list = '', items, ...more] = name.split('#');
    return items !== undefined && more.length === 0 ? { [list]: items.split(',') } : {};
  }
  if (name === C.FORM_VIEW_NAME_DATE_OF_BIRTH) return { [name]: value === '' ? null : value };
  return name.startsWith(C.FORM_VIEW_DTOFIELDS_INVITATIONCODES) ? {} : { [name]: value };
}

/** "invitationCodes#p,TYPE,q" sends a list of one code of that type; "captcha" a token with its pass phrase. */
function onlySegment(name: string, value: Value): RequestBody {
  if (name.startsWith(C.FORM_VIEW_DTOFIELDS_INVITATIONCODES)) {
    const [list = '', details = ''] = name.split('#');
    const parts = details.split(',');
    return parts.length === 3 ? { [list]: value ? [{ type: parts[1], code: value }] : [] } : {};
  }
  return { [name]: name.startsWith('captcha') ? captchaRecord(value) : value };
}

function nodeOf(entry: string, value: Value): RequestBody {
  const path = entry.split('.');
  const last = path.pop() ?? '';
  return path.length > 0 ? nest(path, lastOfSeveral(last, value)) : onlySegment(last, value);
}

const isDependent = (field: FormField) =>
  Boolean(field.dependsOnField && (field.dependsOnFieldValueIsIn?.length || field.dependsOnFieldValueIsNotIn?.length));

function isActive(field: FormField, fields: FormField[]): boolean {
  const controlling = firstNamed(fields, field.dependsOnField);
  return !controlling || isAllowedBy(field, fieldValue(controlling));
}

const isAlwaysSent = (field: FormField) =>
  field.type === C.FORM_VIEW_TYPE_HIDDEN &&
  !field.dependsOnField &&
  !field.dependsOnFieldValueIsIn?.length &&
  field.name !== C.FORM_VIEW_NAME_OVERSEA_MOBILE_NUMBER_COUNTRY_CODE;

function stepBody(fields: FormField[]): RequestBody {
  const nodes: RequestBody[] = [];
  /** Checkboxes that share a path, "a.b#X", send one list. */
  const groups = new Map<string, string[]>();

  for (const field of fields) {
    if (isDependent(field) && !isActive(field, fields)) continue;
    const value = field.inputValue || field.defaultValue;
    for (const entry of field.dtoFields ?? []) {
      if (isDependent(field)) nodes.push(nodeOf(entry, value));
      if (isAlwaysSent(field)) {
        nodes.push(nodeOf(entry, value ?? ''));
      } else if (field.type === C.FORM_VIEW_TYPE_SELECT && field.optionList?.length) {
        nodes.push(
          nodeOf(entry, field.optionList.find(({ id, label }) => id && label && label === value)?.id ?? value),
        );
      } else if (entry.includes('#') && !entry.includes(',')) {
        const [path = '', item = ''] = entry.split('#');
        groups.set(path, [...(groups.get(path) ?? []), ...(value === 'true' ? [item] : [])]);
      } else if (field.name !== C.FORM_VIEW_NAME_NORECEIVEPROMOTIONS) {
        nodes.push(nodeOf(entry, field.inputValue ?? field.defaultValue));
      } else if (field.inputValue !== 'false') {
        nodes.push(nodeOf(entry, ''));
      }
    }
    for (const [path, items] of groups) nodes.push(atPath(path, items));
  }
  return mergeBodies(nodes);
}

/** The request that ends a form. Where two steps write to one path, the earlier one wins. */
export function getFinalEntry(form: MaybeForm, skipStep?: number): RequestEntry {
  const bodies = (form?.steps ?? []).map((step, at) => (at === skipStep ? {} : stepBody(step.fields ?? [])));
  const { submit: api, requestMethod, market } = form ?? {};
  return { api, requestMethod, params: mergeBodies(bodies.reverse()), ...(market && { market }) };
}

/** In the combined sign-in, skipping this step ends the form at any point. */
const combinedSignInSkip = 3;

/** The request of a step and, after the last step, the one that ends the form. */
export function getStepData(form: MaybeForm, step: number, skipStep?: number): [RequestEntry, RequestEntry?] {
  const steps = form?.steps ?? [];
  const market = form?.market && { market: form.market };
  const own = step === skipStep ? {} : { api: steps[step]?.submit, params: stepBody(fieldsOf(form, step)), ...market };
  const isLast = step === steps.length - 1 || (skipStep === combinedSignInSkip && BuConfigFlags.isCombinSigninFlow());
  return isLast ? [own, getFinalEntry(form, skipStep)] : [own];
}
