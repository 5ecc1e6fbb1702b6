import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FullStyleTextInput } from './FullStyleTextInput';
import { type SearchBar, SearchHeader } from './SearchHeader';

jest.mock('@/config/language/i18n', () => ({ I18n: { translate: (key: string) => key } }));

const field = () => screen.getByLabelText('Find');

test('every change is reported, also clearing the field; a text set by the page is not', () => {
  const onTyping = jest.fn();
  const onSearch = jest.fn();
  let bar: SearchBar | undefined;
  const keep = (it: SearchBar) => {
    bar = it;
  };
  render(<SearchHeader placeHolder="Find" onTyping={onTyping} onSearch={onSearch} onRef={keep} />);
  fireEvent.changeText(field(), 'a');
  fireEvent.changeText(field(), '');
  expect(onTyping.mock.calls).toEqual([['a'], ['']]);

  fireEvent(field(), 'focus');
  act(() => bar?._setText('serum'));
  expect(onTyping).toHaveBeenCalledTimes(2);
  expect(field().props.value).toBe('serum');
  fireEvent(field(), 'submitEditing');
  expect(onSearch).toHaveBeenCalledWith('serum');

  fireEvent.press(screen.getByRole('button', { name: 'search_bar_button_clear' }));
  expect(onTyping).toHaveBeenLastCalledWith('');
});

test('a page can control the text itself', () => {
  render(<SearchHeader placeHolder="Find" value="old" />);
  fireEvent.changeText(field(), 'typed');
  screen.rerender(<SearchHeader placeHolder="Find" value="old" />);
  expect(field().props.value).toBe('typed');
  screen.rerender(<SearchHeader placeHolder="Find" value="new" />);
  expect(field().props.value).toBe('new');
});

test('as a button it cannot be edited', () => {
  const onFocus = jest.fn();
  const onCamera = jest.fn();
  render(<SearchHeader placeHolder="Find" isTextfieldEnable={false} onFocus={onFocus} onCameraBtnClick={onCamera} />);
  fireEvent.press(screen.getByRole('button', { name: 'Find' }));
  fireEvent.press(screen.getByRole('button', { name: 'search_bar_button_camera' }));
  expect([onFocus.mock.calls.length, onCamera.mock.calls.length]).toEqual([1, 1]);
});

test('an empty field uses the style of its placeholder', () => {
  render(<FullStyleTextInput aria-label="Find" value="" placeholderStyle={{ fontSize: 9 }} />);
  const isSmall = () => JSON.stringify(field().props.style).includes('9');
  const type = (text: string) => fireEvent(field(), 'change', { nativeEvent: { text } });
  expect(isSmall()).toBe(true);
  type('a');
  expect(isSmall()).toBe(false);
  type('');
  expect(isSmall()).toBe(true);
});
