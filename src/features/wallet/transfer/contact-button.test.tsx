/*
 * Drives the button from press to chosen number with the native contact picker mocked and fake
 * timers in control of the delay before the sheet appears.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { presentContactPickerAsync } from 'expo-contacts/legacy';
import { I18n } from '@/config/language/i18n';
import { ContactButton } from './ContactButton';

jest.mock('expo-contacts/legacy', () => ({ presentContactPickerAsync: jest.fn() }));

test('of a contact with several numbers the shopper chooses one, once an iPhone’s own list has closed', async () => {
  jest.useFakeTimers();
  // Covers an entry without a number and a duplicate: the four entries must end up as two rows.
  const phoneNumbers = [{ number: '6123 4500' }, {}, { number: '9123 4500' }, { number: '6123 4500' }];
  jest.mocked(presentContactPickerAsync).mockResolvedValue({ phoneNumbers } as never);
  const onPick = jest.fn();
  render(<ContactButton onPick={onPick} />);
  fireEvent.press(screen.getByLabelText(I18n.translate('eWallet_EWalletCR_share_button_contacts')));
  await act(() => jest.advanceTimersByTimeAsync(400));
  // After 400 ms the sheet must still be absent; after 800 ms in total it must be there.
  expect(screen.queryByText('9123 4500')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(400));
  expect(screen.getAllByText('6123 4500')).toHaveLength(1);
  fireEvent.press(screen.getByText('9123 4500'));
  expect(onPick.mock.calls).toEqual([['9123 4500']]);
  expect(screen.queryByText('6123 4500')).toBeNull();
  jest.useRealTimers();
});
