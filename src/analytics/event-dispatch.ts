import { HuaweiDevice } from '@/config/huawei-device';
import type { EventParameters } from '@/platform/analytics-service';
import { FaTracker } from './fa-tracker';
import { HmsEventLog } from './hms-event-log';

/** One event to the analytics service that this phone has. Callers need not wait; a lost event is lost. */
export async function sendEventLogToHaOrFa(eventName: string, parameters: EventParameters = {}): Promise<void> {
  if (HuaweiDevice.isHuaweiDevice()) await HmsEventLog.sendHAEventLog(eventName, parameters);
  else await FaTracker.setSelectionLog(eventName, parameters);
}
