import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { DeviceCalendar } from '@/platform/calendar';
import { DevicePermissions } from '@/platform/permissions';
import { Permissions } from './permissions';

export interface ReminderKey {
  /** The base product; for a whole sale its start, in milliseconds. */
  refValue: string;
  /** When the product's sale starts, in milliseconds. */
  otherRefValue?: string;
}

export interface Reminder {
  title: string;
  /** Dates in ISO 8601. The description must end with the link, which carries the reminder's key. */
  details: { startDate: string; endDate: string; description: string; url: string };
}

const DAY = 86_400_000;
const ALARM_MINUTES = 5;
/** Android only finds events that end within the requested span. */
const LONGEST_SALE = 90 * DAY;

let queue: Promise<unknown> = Promise.resolve();

/** One calendar operation at a time, so that a switch that is toggled quickly ends in its last position. */
function inTurn<Result>(operation: () => Promise<Result>): Promise<Result> {
  const result = queue.then(operation);
  queue = result.catch(() => {});
  return result;
}

/** The app stores no list of its own: reminders are recognised by their link, even after a new installation. */
async function eventsWith(link: string, start: number) {
  if ((await DevicePermissions.check('calendar')) !== 'granted') return [];
  const events = await DeviceCalendar.between(new Date(start - DAY), new Date(start + LONGEST_SALE));
  return events.filter(({ notes }) => notes?.includes(link));
}

const eventsOf = ({ refValue, otherRefValue }: ReminderKey) =>
  otherRefValue === undefined
    ? eventsWith(`type=FLASHSALE&refVal=${refValue}`, Number(refValue))
    : eventsWith(`refVal=${refValue}&otherRefVal=${otherRefValue}`, Number(otherRefValue));

const isAllowed = () =>
  new Promise<boolean>((resolve) => {
    Permissions.requestCalendarPermission(
      () => resolve(true),
      () => resolve(false),
    );
  });

/** Resolves with whether the reminder is in the calendar. */
async function save({ title, details: { description, ...details } }: Reminder): Promise<boolean> {
  if (!DeviceCalendar.isAvailable) {
    Toast.show(I18n.translate('flashsale_remindMe_needsApp'));
    return false;
  }
  if (!(await isAllowed())) return false;
  const saved = await eventsWith(details.url, Date.parse(details.startDate));
  if (saved.length === 0)
    await DeviceCalendar.add({ title, ...details, notes: description, alarmBefore: ALARM_MINUTES });
  return true;
}

async function remove(key: ReminderKey): Promise<void> {
  for (const { id } of await eventsOf(key)) await DeviceCalendar.remove(id);
}

const tellOfFailure = () => Toast.show(I18n.translate('flashsale_remindMe_failed'));

/** Reminders of flash sales in the phone's calendar. Only saving asks for the permission. */
export const CmsCalendar = {
  /** Codes of the catalogue; `{R1}` stands for the brand and `{R2}` for the product. */
  CmsCalendarConfig: {
    FLASH_SALE_OVERALL_REMINDME_TITLE: 'FLASH_SALE_OVERALL_REMINDME_TITLE',
    FLASH_SALE_OVERALL_REMINDME_MESSAGE: 'FLASH_SALE_OVERALL_REMINDME_MESSAGE',
    FLASH_SALE_PRODUCT_REMINDME_TITLE: 'FLASH_SALE_PRODUCT_REMINDME_TITLE',
    FLASH_SALE_PRODUCT_REMINDME_MESSAGE: 'FLASH_SALE_PRODUCT_REMINDME_MESSAGE',
  },
  isRemindedMe: (key: ReminderKey): Promise<boolean> =>
    inTurn(() => eventsOf(key)).then(
      (events) => events.length > 0,
      () => false,
    ),
  /** Calls `complete` once the reminder is saved, or `onFailure` when it is not. */
  async saveEvent(reminder: Reminder & { complete?: () => void; onFailure?: () => void }): Promise<void> {
    const isSaved = await inTurn(() => save(reminder)).catch(tellOfFailure);
    if (isSaved) reminder.complete?.();
    else reminder.onFailure?.();
  },
  /** Calls `complete` whatever the outcome: check `isRemindedMe` then. */
  async deleteEvent(key: ReminderKey & { complete?: () => void }): Promise<void> {
    await inTurn(() => remove(key)).catch(tellOfFailure);
    key.complete?.();
  },
};
