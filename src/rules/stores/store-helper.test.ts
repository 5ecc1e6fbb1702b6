import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { StoreHelper } from './store-helper';

afterEach(() => jest.restoreAllMocks());

const street = { displayAddress1: 'Lot 4', displayAddress3: 'Garden Road', district: 'Ampang', town: 'Selangor' };

test.each([
  [false, { ...street, displayPostalCode: '68000' }, 'Lot 4, Garden Road, 68000'],
  [true, { ...street, displayPostalCode: '68000' }, 'Lot 4, 68000 Ampang, Selangor'],
  [true, street, 'Lot 4, Selangor'],
  [false, undefined, ''],
])('an address on one line (own format: %s)', (isCustom, address, line) => {
  jest.spyOn(BuConfigFlags, 'isStoreSearchAddressCustomFormat').mockReturnValue(isCustom);
  expect(StoreHelper.getStoreFormattedAddress(address)).toBe(line);
});

test('opening hours leave out closed days and list the counters', () => {
  jest.spyOn(I18n, 'translate').mockImplementation((key) => key.replace('storeLocator_label_', ''));
  const open = { openingTime: { formattedHour: '09:00' }, closingTime: { formattedHour: '21:00' } };
  const weekDayOpeningList = [
    { ...open, weekDay: 'Mon' },
    { ...open, weekDay: 'Tue', closed: true },
    { ...open, weekDay: 'Wed', note: '^PWed^Holidays' },
  ];
  expect(StoreHelper.getOpenHourDisplay({ weekDayOpeningList })).toBe(
    'Mon 09:00–21:00\npharmacy: Wed\nHolidays 09:00–21:00',
  );
  expect(StoreHelper.getOpenHourDisplay({})).toBe('');
});
