import type { FormStepReply } from '@/records/form';
import type { Call } from '../call';
import { notFound } from '../refusal';
import { checkFields } from './check';
import { type Form, fieldsOf, linkOf, type Values } from './define';
import { forms } from './definitions';

const formsFor = (call: Call) => forms.filter((form) => form.isFor?.(call) ?? true);

export function findForm(call: Call, id: string | undefined): Form {
  const form = formsFor(call).find((one) => one.id === id);
  if (!form) throw notFound(`Form ${id}`);
  return form;
}

/** Checks a step, and names the next one. */
export function validateStep(call: Call): FormStepReply {
  const { steps } = findForm(call, call.path.formId);
  const at = steps.findIndex(({ id }) => id === call.path.formStepId);
  const step = steps[at];
  if (!step) throw notFound('Step');
  const nextFormStepId = steps[at + 1]?.id;
  // A request without a body only asks which step follows.
  if (!Number(call.headers.get('content-length'))) return { nextFormStepId };
  const values = checkFields(call, fieldsOf(call, step), call.body);
  return { nextFormStepId, ...step.accept?.(call, values) };
}

/** Validates a body against all steps of a form, except those that may have been skipped. */
export function checkForm(call: Call, id: string | undefined, body: unknown = call.body): Values {
  const fields = findForm(call, id).steps.flatMap((step) => (step.isOptional ? [] : fieldsOf(call, step)));
  return checkFields(call, fields, body);
}

/** Returns a form's own link. Forms that share one distinguish themselves by `?formId=`. */
export const submitForm = (method: Form['method']) => async (call: Call) => {
  const link = `/${call.path.submitLink ?? call.path.serverLink}`;
  const form = formsFor(call)
    .filter((one) => linkOf(one).split('?')[0] === link && (one.method ?? 'POST') === method)
    .find(({ id }) => id === (call.query.formId ?? id));
  if (!form?.submit) throw notFound(`Form link ${link}`);
  const values = checkForm(call, form.id, method === 'GET' ? call.query : call.body);
  const answer = await form.submit(call, values);
  call.shop.captchas.delete(values.captcha?.split('|')[0] ?? '');
  return answer;
};
