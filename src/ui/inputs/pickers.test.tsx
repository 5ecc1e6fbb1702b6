import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppEvents } from '@/alerts/app-events';
import { getDateAry, monthOf, monthWheels } from './date-choices';
import { MobileInput } from './MobileInput';
import { searchOptions } from './option-search';
import { SelectInput } from './SelectInput';
import { PickerInputEvent } from './use-picker';

const open = () => fireEvent.press(screen.getAllByRole('button')[0] as never);
const pick = (name: string) => {
  open();
  fireEvent.press(screen.getByRole('option', { name }));
};

test.each([
  ['da nang', ['Đà Nẵng']],
  ['tin', ['Tin Hau', 'Sha Tin']],
  ['tin sha', ['Sha Tin']],
  ['+85', ['+852']],
  ['ป่า', ['ป่าตอง']],
  ['(', []],
])('the search for "%s" finds %j', (query, found) => {
  const options = ['Sha Tin', 'Tin Hau', 'Đà Nẵng', '+852', 'ป่าตอง'].map((label) => ({ id: label, label }));
  expect(searchOptions(options, query).map(({ label }) => label)).toEqual(found);
});

test.each([
  ['2025-12-31', '2025-12'],
  ['2026-12', '2026-05'],
  ['2020-02', '2026-02'],
  [undefined, '2026-05'],
])('on 17 May 2026 the wheels turn %s into %s', (wanted, held) => {
  const data = getDateAry({ startYear: '2024-05' }, new Date(2026, 4, 17));
  expect(data.map((year) => Object.values(year)[0]?.length)).toEqual([12, 12, 5]);
  const { years, chosen } = monthWheels(data, monthOf(wanted));
  expect(years).toEqual(['2024', '2025', '2026']);
  expect(chosen.join('-')).toBe(held);
});

describe('SelectInput', () => {
  const data = ['Central', 'Bel-Air', 'Sha Tin'];

  test('choosing the selected entry again keeps it selected', () => {
    const onConfirm = jest.fn();
    render(<SelectInput data={data} value="Bel-Air" onConfirm={onConfirm} />);
    pick('Bel-Air');
    expect(onConfirm.mock.calls).toEqual([[['Bel-Air']]]);
    expect(screen.getByRole('button')).toHaveTextContent('Bel-Air');
  });

  test('the placeholder returns when the list no longer contains the selected entry', () => {
    render(<SelectInput data={data} value="District" />);
    pick('Sha Tin');
    expect(screen.getByRole('button')).toHaveTextContent('Sha Tin');
    screen.rerender(<SelectInput data={['Mong Kok']} value="District" />);
    expect(screen.getByRole('button')).toHaveTextContent('District');
  });

  test('a list that arrives after the press fills the open sheet', () => {
    const onPress = jest.fn();
    render(<SelectInput data={[]} value="District" onPress={onPress} />);
    open();
    screen.rerender(<SelectInput data={data} value="District" onPress={onPress} />);
    expect(screen.getAllByRole('option')).toHaveLength(3);
  });

  test('the hide event closes it, and a disabled input only reports the press', () => {
    const onPress = jest.fn();
    render(<SelectInput data={data} />);
    open();
    expect(screen.getAllByRole('option')).toHaveLength(3);
    act(() => AppEvents.emit(PickerInputEvent.hide));
    screen.rerender(<SelectInput data={data} disable onPress={onPress} />);
    open();
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(screen.queryByRole('option')).toBeNull();
  });
});

test('a mobile number reports its digits and country code id, and treats an empty validation result as an error', () => {
  const heard = { onMobileChange: jest.fn(), onPrefixChange: jest.fn() };
  const prefixData = ['852', '853'].map((id) => ({ id, label: `+${id}` }));
  render(
    <MobileInput
      label="Mobile"
      displayPrefix
      digitOnly
      {...{ prefixData, ...heard }}
      customMobileConstraint={() => ''}
    />,
  );
  pick('+853');
  fireEvent.changeText(screen.getByLabelText('Mobile'), '+61 23');
  expect(heard.onPrefixChange).toHaveBeenCalledWith('853');
  expect(heard.onMobileChange).toHaveBeenCalledWith('6123');
  expect(screen.getByLabelText('Mobile')).toHaveProp('aria-invalid', true);
});
