import type { EventParameters } from '@/platform/analytics-service';
import { formatTimeEventLog } from '@/rules/product/analytics-item';
import { bagEvents } from './bag-events';
import { categoryEvents } from './category-events';
import { sendEventLogToHaOrFa } from './event-dispatch';
import { FaTracker } from './fa-tracker';
import { pageEvents } from './page-events';
import { productEvents } from './product-events';

/** Sends one event; callers never wait for it and never see a failure. */
export const FaEventLog = {
  sendEventLogToHaOrFa,
  formatTimeEventLog,

  sendFAEventLog(eventName: string, parameters: EventParameters = {}): void {
    FaTracker.setSelectionLog(eventName, parameters);
  },

  /** For the try-on, beauty-profile and live-stream screens. */
  sendModifaceCustomEventLog(eventName: string, parameters: EventParameters = {}): void {
    FaTracker.setSelectionLog(eventName, parameters);
  },

  ...pageEvents,
  ...productEvents,
  ...bagEvents,
  ...categoryEvents,
};
