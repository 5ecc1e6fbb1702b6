import { recordingStore } from '@test/recording-store';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Interruptions } from '@/navigation/interruptions';
import type { FormField } from '@/records/form';
import { FormView } from './FormView';
import * as widgets from './fields/widgets';
import { FormModel } from './model/form-model';

function show(fields: FormField[]) {
  recordingStore();
  render(<FormView form={new FormModel({ formData: { steps: [{ fields }] } })} />);
}
const text = (name: string, more: FormField = {}): FormField => ({ name, label: name, type: 'TEXT', ...more });
const type = (name: string, value: string) => fireEvent.changeText(screen.getByTestId(name), value);

test('typing into a form of 30 fields renders only the changed field', () => {
  show([...Array(30).keys()].map((at) => text(`field${at}`)));
  const drawn = jest.spyOn(widgets, 'widgetOf');
  type('field7', 'a');
  expect(drawn.mock.calls.map(([field]) => field.name)).toEqual(['field7']);
  expect(screen.getByTestId('field7')).toHaveDisplayValue('a');
});

test('nothing interrupts a form in which something was only chosen, until it closes', () => {
  show([{ name: 'news', label: 'News', type: 'TOGGLER' }]);
  expect(Interruptions.areWelcome()).toBe(true);
  fireEvent.press(screen.getByRole('radio', { name: /yes/i }));
  expect(Interruptions.areWelcome()).toBe(false);
  screen.unmount();
  expect(Interruptions.areWelcome()).toBe(true);
});

test('fields are updated with the field that they depend on or must equal', () => {
  const same = { type: 'equalsTo', message: 'Not the same', parameters: { fieldCompare: 'first' } };
  show([
    text('first'),
    text('second', { constraints: [same] }),
    text('third', { dependsOnField: 'first', dependsOnFieldValueIsIn: ['b'] }),
  ]);
  type('second', 'b');
  expect(screen.queryByText('Not the same')).toBeNull();
  fireEvent(screen.getByTestId('second'), 'blur');
  expect(screen.getByRole('alert')).toHaveTextContent('Not the same');
  expect(screen.queryByTestId('third')).toBeNull();
  type('first', 'b');
  expect(screen.queryByText('Not the same')).toBeNull();
  expect(screen.getByTestId('third')).toBeOnTheScreen();
});
