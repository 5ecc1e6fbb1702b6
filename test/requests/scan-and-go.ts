/*
 * Excuses the calls of one feature from sampling, all for the same reason.
 */
import type { WithoutSample } from './sample';

const reason = 'Its backend is out of reach of the faults; the journeys of Scan and Go make it succeed and fail.';

export const withoutSample: WithoutSample = {
  getScanAndGoToken: reason,
  setScanAndGoStore: reason,
  loadScanAndGoPage: reason,
};
