import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { labelled } from '@/config/language/punctuation';
import type { MemberAddress } from '@/records/address';
import type { OpeningDay, OpeningHours } from '@/records/store';

/** The address fields of a store or a member. */
type Address = MemberAddress & { district?: string; town?: string };

/** Notes identify the counter that their hours apply to by these marks. */
const counters = {
  '^P': 'storeLocator_label_pharmacy',
  '^X': 'storeLocator_label_store',
  '^L': 'storeLocator_label_sflocker',
  '^C': 'storeLocator_label_chinese_medicine_service',
  '^B': 'storeLocator_label_tolvary_baby_store',
};

const titleOf = ({ note, weekDay }: OpeningDay) =>
  Object.entries(counters)
    .reduce((title, [mark, key]) => title.replace(mark, () => labelled(I18n.translate(key), '')), note || weekDay || '')
    .replaceAll('^', '\n');

/** "10:00–22:00" */
export const openingTimes = ({ openingTime, closingTime }: OpeningDay): string =>
  [openingTime?.formattedHour, closingTime?.formattedHour].filter(Boolean).join('–');

export const StoreHelper = {
  /** An address on one line. */
  getStoreFormattedAddress(address: Address | null | undefined): string {
    if (!address) return '';
    const { displayAddress1, displayAddress2, displayPostalCode } = address;
    const rest = BuConfigFlags.isStoreSearchAddressCustomFormat()
      ? [displayPostalCode && [displayPostalCode, address.district].filter(Boolean).join(' '), address.town]
      : [address.displayAddress3, address.displayAddress4, displayPostalCode];
    return [displayAddress1, displayAddress2, ...rest].filter(Boolean).join(', ');
  },

  /** One line for each day on which a store opens. */
  getOpenHourDisplay: (hours: OpeningHours | null | undefined): string =>
    (hours?.weekDayOpeningList ?? [])
      .filter(({ closed }) => !closed)
      .map((day) => [titleOf(day), openingTimes(day)].filter(Boolean).join(' '))
      .join('\n'),
};
