import { HuaweiDevice } from '@/config/huawei-device';
import type { EventParameters } from '@/platform/analytics-service';
import { FaTracker } from './fa-tracker';

/** Callers need not wait; a failed event is not repeated. */
export const sendEventLogToHaOrFa = (eventName: string, parameters?: EventParameters): Promise<void> =>
  FaTracker.setSelectionLog(eventName, parameters);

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
