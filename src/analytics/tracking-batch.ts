import { dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';

export type TrackingRecord = Record<string, unknown>;

/** How long records wait for company. */
export const BATCH_WAIT = 10_000;

let pending: TrackingRecord[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

/** The records leave the list when they are sent: later ones make a batch of their own, and none goes out twice. */
function post(onSuccess?: () => void, onFailure?: () => void): void {
  clearTimeout(timer);
  timer = undefined;
  const records = pending;
  pending = [];
  dispatch(FormActions.postTrackingEvents({ records }, onSuccess, onFailure));
}

/** Sends the record with others, and at once when somebody waits for the outcome. */
export function postO2aiTracking(record: TrackingRecord, onSuccess?: () => void, onFailure?: () => void): void {
  pending.push(record);
  if (onSuccess && onFailure) post(onSuccess, onFailure);
  else timer ??= setTimeout(post, BATCH_WAIT);
}
