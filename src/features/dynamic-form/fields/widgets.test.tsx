import { recordingStore } from '@test/recording-store';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { GalleryHelper, type ImageRecord } from '@/flows/gallery-helper';
import { NavigationService } from '@/navigation/navigation-service';
import type { FormField } from '@/records/form';
import { FormView, type FormViewProps } from '../FormView';
import { FormModel } from '../model/form-model';
import AttachmentComponent from './AttachmentComponent';

function show(field: FormField, extras: Partial<FormViewProps> = {}) {
  const store = recordingStore();
  const form = new FormModel({ formData: { steps: [{ fields: [field] }] } });
  render(
    <Provider store={store}>
      <FormView form={form} {...extras} />
    </Provider>,
  );
  return form;
}
const press = (key: string) => fireEvent.press(screen.getByRole('button', { name: I18n.translate(key) }));

afterEach(() => jest.restoreAllMocks());

test.each([
  ['9912599001', '2599001'],
  ['2599991', '2599991'],
])('the scanned card %s has the number %s', (barcode, number) => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => undefined as never);
  const form = show({ name: 'memberCardNum', type: 'TEXT' });
  press('form_scan_card');
  const [, { callback }] = navigate.mock.lastCall as unknown as [string, { callback(code: string): void }];
  act(() => callback(barcode));
  expect(form.value('memberCardNum')).toBe(number);
});

test('a required consent without a checkbox does not block the step', () => {
  const constraints = [{ type: 'required', message: 'Missing' }];
  const form = show({ name: 'terms', type: 'TEXT', specialType: 'TNC', constraints });
  expect(screen.queryByRole('checkbox')).toBeNull();
  act(() => expect(form.check()).toBe(true));
});

test('a date can be cleared if the form does not require one', () => {
  const field = { name: 'dateOfBirth', type: 'TEXT', label: 'Born', defaultValue: '1990-05-17' };
  const form = show(field);
  press('ui_button_clear');
  expect(form.value('dateOfBirth')).toBe('');
  screen.unmount();

  show({ ...field, constraints: [{ type: 'required' }] });
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test.each([
  ['another month is its first day', 'June', '1990-06-01'],
  ['the month that is stored keeps the stored day', 'May', '1990-05-17'],
])('a date of birth is a year and a month: %s', (_, month, value) => {
  const form = show({ name: 'dateOfBirth', type: 'TEXT', label: 'Born', defaultValue: '1990-05-17' });
  fireEvent.press(screen.getByRole('button', { name: 'Born, May 1990' }));
  fireEvent.press(screen.getByRole('option', { name: month }));
  press('date_picker_confirm_label');
  expect(form.value('dateOfBirth')).toBe(value);
});

test('the note of a date is shown without its HTML tags', () => {
  show({ name: 'dateOfBirth', type: 'TEXT', label: 'Born', additionalInfo: '<p>For a <b>birthday</b> gift</p>' });
  expect(screen.getByText('For a birthday gift')).toBeVisible();
});

test('the street field opens the suggestions on screens that offer them', () => {
  const shouldGoToAutoSuggestion = jest.fn();
  show(
    { name: 'addressLine1', type: 'TEXT', label: 'Street', defaultValue: '1 Bay Road' },
    { shouldGoToAutoSuggestion },
  );
  fireEvent.press(screen.getByRole('button', { name: 'Street, 1 Bay Road' }));
  expect(shouldGoToAutoSuggestion).toHaveBeenCalledWith('1 Bay Road');
});

test.each([
  ['too large', { size: 500_001 }, 'RC_R7D1084'],
  ['in HEIC', { sourceURL: 'file:///a/photo.heic' }, 'enquiry_image_type'],
  ['at the limit', {}, undefined],
])('a photo that is %s', (_, own, refusal) => {
  recordingStore();
  const record = { path: 'a', sourceURL: 'file:///a.heic/b.png', data: 'data:', size: 500_000, ...own } as ImageRecord;
  jest.spyOn(GalleryHelper, 'openGallery').mockImplementation(async (_count, _limit, _picked, take) => take([record]));
  const told = jest.spyOn(Dialogs, 'showApiError').mockImplementation();
  const onChange = jest.fn();
  render(<AttachmentComponent maxSize={500} onChange={onChange} />);
  press('form_photo_add');
  expect(told.mock.lastCall?.[0]).toBe(refusal);
  expect(onChange).toHaveBeenCalledTimes(refusal ? 0 : 1);
});
