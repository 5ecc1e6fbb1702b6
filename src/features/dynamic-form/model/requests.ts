import type { FormDefinition, FormStepReply } from '@/records/form';
import { ask } from '@/store/ask';
import { FormActions } from '@/store/form/actions';
import type { RequestBody } from '../rules/body';
import { getNextStepIndexByStepId } from '../rules/fields';
import { getAllStepsRequestBody, getRequestBodyByStepIdx, getValidationApiEndpoint } from '../rules/simple-body';
import { getFinalEntry, getStepData, type RequestEntry } from '../rules/step-data';

/** Rejects when the form fails to load, or has no step. `market` is that of a form from another market. */
export async function loadDefinition(
  formId: string,
  isDynamicFieldOptions = false,
  market?: string,
): Promise<FormDefinition> {
  const request = isDynamicFieldOptions ? FormActions.postFormFieldByFormId : FormActions.postFormsFormId;
  const reply = await ask<{ status?: number; data?: FormDefinition }>((done, failed) =>
    request(formId, done, failed, market),
  );
  if (reply.status !== 200 || !Array.isArray(reply.data?.steps) || !reply.data.steps.some(Boolean)) throw reply;
  return { ...reply.data, id: formId, ...(market && { market }) };
}

/** Sends a request and returns the body of the answer. Rejects with a `NetworkError`. */
export async function sendEntry<Reply = FormStepReply>(entry: RequestEntry): Promise<Reply> {
  const { api = '', params, requestMethod = 'POST', market } = entry;
  const reply = await ask<{ data?: unknown }>((done, failed) =>
    FormActions.postFormStepIdValidateAndPrepareNextStep(api, done, failed, params, requestMethod, market),
  );
  return (reply.data || {}) as Reply;
}

export interface SendOptions {
  /** Builds the bodies with the simple builder. Such a form ends as soon as an answer contains no next step. */
  isSimpleBody?: boolean;
  /** The method of the step's own request; by default POST. */
  stepMethod?: string;
  /**
   * When an answer names a step that the form does not have, nothing more is sent: it may be the one that asks for the
   * one-time code. By default the form ends there.
   */
  stopsAtUnknownStep?: boolean;
  /** A step whose values are not sent. */
  skipStep?: number;
  /** Replaces "{id}" in the form's link. */
  id?: string;
  /** Adds data of the screen that is in no field, such as a reset token. */
  amendBody?(body: RequestBody, isWholeForm: boolean): RequestBody;
}

/**
 * Submits a step and, after the last one, the whole form. `nextStep` is undefined once the form is done, and -1 when the
 * form cannot go on.
 */
export async function sendStep(form: FormDefinition, step: number, options: SendOptions) {
  const { isSimpleBody, stepMethod, skipStep, id, amendBody = (body) => body } = options;
  const [own, final] = isSimpleBody
    ? [{ api: getValidationApiEndpoint(form, step), params: getRequestBodyByStepIdx(form, step), market: form.market }]
    : getStepData(form, step, skipStep);
  const reply: FormStepReply = own.api
    ? await sendEntry({ ...own, requestMethod: stepMethod, params: amendBody(own.params ?? {}, false) })
    : {};

  const following = isSimpleBody ? -1 : step + 1;
  const nextStep = reply.nextFormStepId ? getNextStepIndexByStepId(form.steps, reply.nextFormStepId) : following;
  if (!final && form.steps?.[nextStep]) return { nextStep, reply };
  if (options.stopsAtUnknownStep && reply.nextFormStepId) return { nextStep: -1, reply };

  const last = isSimpleBody
    ? { api: form.submit, requestMethod: form.requestMethod, params: getAllStepsRequestBody(form), market: form.market }
    : getFinalEntry(form, skipStep);
  const api = id === undefined ? last.api : last.api?.replace('{id}', () => encodeURIComponent(id));
  return { reply: api ? await sendEntry({ ...last, api, params: amendBody(last.params ?? {}, true) }) : reply };
}
