import { dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';

export type TrackingRecord = Record<string, unknown>;

/** How long records are collected before they are sent. */
export const BATCH_WAIT = 10_000;

let pending: TrackingRecord[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

/** The records are removed from the list when they are sent: later ones form a new batch, and none is sent twice. */
function post(onSuccess?: () => void, onFailure?: () => void): void {
  clearTimeout(timer);
  timer = undefined;
  const records = pending;
  pending = [];
  dispatch(FormActions.postTrackingEvents({ records }, onSuccess, onFailure));
}

/** Adds the record to a batch, or sends it at once when there is a callback. */
export function postO2aiTracking(record: TrackingRecord, onSuccess?: () => void, onFailure?: () => void): void {
  pending.push(record);
  if (onSuccess && onFailure) post(onSuccess, onFailure);
  else timer ??= setTimeout(post, BATCH_WAIT);
}
