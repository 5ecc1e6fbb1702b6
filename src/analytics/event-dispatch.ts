import { HuaweiDevice } from '@/config/huawei-device';
import type { EventParameters } from '@/platform/analytics-service';
import { FaTracker } from './fa-tracker';
import { HmsEventLog } from './hms-event-log';

/**
 * Sends one event to the analytics service that this phone has. Callers need not wait; a failed event is not repeated.
 */
export async function sendEventLogToHaOrFa(eventName: string, parameters: EventParameters = {}): Promise<void> {
  if (HuaweiDevice.isHuaweiDevice()) await HmsEventLog.sendHAEventLog(eventName, parameters);
  else await FaTracker.setSelectionLog(eventName, parameters);
}

/** A step of the purchase: its event names in the standard and in the express shop, and Huawei's type for it. */
export function shoppingEvent(
  standard: string,
  express: string,
  huawei?: (isExpress: boolean, parameters: EventParameters) => Promise<void>,
) {
  return async (isExpress: boolean, parameters: EventParameters): Promise<void> => {
    if (huawei && HuaweiDevice.isHuaweiDevice()) await huawei(isExpress, parameters);
    else await sendEventLogToHaOrFa(isExpress ? express : standard, parameters);
  };
}
