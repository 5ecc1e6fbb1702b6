import { asList } from '@/basics/as-list';
import { FormViewHelpers, sendEntry } from '@/features/dynamic-form';
import type { FormDefinition } from '@/records/form';
import type { OrderRecord } from '@/records/order';
import { getLatestReturnRequest, isDraft, returnRequestStatus, returnsOfLine } from '@/rules/orders/returns';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { FormActions } from '@/store/form/actions';
import { OrderHistoryActions } from '@/store/order-history/actions';
import { RETURNED_UNITS } from './returnable-lines';

/**
 * Has the backend validate a return of these products. Returns the function that then sends the very same request, or
 * undefined if the answer does not accept it.
 */
export async function checkReturn(
  form: FormDefinition,
  codes: string[],
): Promise<(() => Promise<unknown>) | undefined> {
  const [step, whole] = FormViewHelpers.getStepData(form, 0);
  if (!step.api || !whole?.api) throw new Error('A return form has one step, and a link');
  const returnEntries = codes.map((code) => ({ product: { code }, quantity: RETURNED_UNITS }));
  const { api, params } = step;
  const { status } = await ask<{ status?: number }>((done, failed) =>
    FormActions.postFormStepIdValidateAndPrepareNextStep(api, done, failed, { ...params, returnEntries }, 'POST'),
  );
  return status === 200 ? () => sendEntry({ ...whole, params: { ...whole.params, returnEntries } }) : undefined;
}

const sentReturns = (order: OrderRecord | undefined) =>
  asList(order?.returnRequests).flatMap((request) => (isDraft(request) ? [] : (request.trimmedCode ?? [])));

/** Whether an order has a return request that it did not have before. */
export function hasNewReturn(before: OrderRecord, now: OrderRecord | undefined): boolean {
  const known = sentReturns(before);
  return sentReturns(now).some((code) => !known.includes(code));
}

/** Empty when the reasons fail to load: the rest of the request is still useful. */
async function reasonLabel(id: unknown): Promise<string> {
  const answer = await ask<{ fieldOptions?: { id?: unknown; label?: string }[] }>((done, failed) =>
    AppConfigActions.getFieldOption('REFUND_REASON', done, failed),
  ).catch(() => undefined);
  return asList(answer?.fieldOptions).find((one) => one.label && String(one.id) === String(id))?.label ?? '';
}

/** The latest return request of a line, else of the whole order, as it was sent. */
export async function loadReturnReview(order: OrderRecord, entryNumber?: number) {
  const request = returnsOfLine(order, { entryNumber })[0] ?? getLatestReturnRequest(order);
  const { trimmedCode: code } = request;
  const status = returnRequestStatus(request);
  if (!code) return { status, reason: '' };
  const review = await ask((onSuccess, onFailure) =>
    OrderHistoryActions.getOnlineReturnOrderReview({ code, onSuccess, onFailure }),
  );
  return { status, review, reason: review?.returnReason === undefined ? '' : await reasonLabel(review.returnReason) };
}
