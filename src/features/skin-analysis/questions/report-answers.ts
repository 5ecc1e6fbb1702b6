import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import type { Quiz } from './quiz';

const events = {
  GENDER: FaEventName.SL_QUIZ_GENDER,
  AGE: FaEventName.SL_QUIZ_AGE,
  SKIN_TYPE: FaEventName.SL_QUIZ_SKIN_TYPE,
  SKIN_SENSITIVE: FaEventName.SL_QUIZ_SENSITIVITY,
};

export function reportAnswers({ answers }: Quiz): void {
  const labelOf = (type: string) => answers[type]?.label ?? '';
  for (const [type, event] of Object.entries(events)) FaEventLog.sendFAEventLog(event, { eventLabel: labelOf(type) });
  FaEventLog.sendFAEventLog(FaEventName.SL_QUIZ_END);
  const skin = { skin_type: labelOf('SKIN_TYPE'), sensitivity: labelOf('SKIN_SENSITIVE') };
  InsiderTracker.sendEvent(InsiderStringKey.glowscan_quiz, skin);
  for (const [name, value] of Object.entries(skin)) InsiderTracker.setCustomAttribute(name, value);
}
