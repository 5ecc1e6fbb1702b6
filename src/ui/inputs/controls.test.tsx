import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AppEvents } from '@/alerts/app-events';
import { Toast } from '@/alerts/toast';
import { NavigationService } from '@/navigation/navigation-service';
import { currentStore } from '@/store/current-store';
import translations from '@/translations/en_HK-HK.json';
import { ToastView } from '../overlays/ToastView';
import { ToolTips, ToolTipsLayer } from '../overlays/ToolTips';
import { ProgressBar } from '../states/ProgressBar';
import { HighlightTextWithAction } from '../text/HighlightTextWithAction';
import { RadioButton } from './RadioButton';
import { RadioButtonGroupWithText, type RadioGroupHandle } from './RadioButtonGroupWithText';
import type { RadioRow } from './RadioRows';
import { Rating } from './Rating';
import { WheelPicker } from './WheelPicker';

currentStore.keep({ getState: () => ({ app: { translations } }) } as never);

const press = (role: 'button' | 'radio' | 'checkbox' | 'link' | 'option', name: string) =>
  fireEvent.press(screen.getByRole(role, { name }));

describe('tool tips', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const place = { toolTipsPosition: 'top', arrowX: 20, arrowY: 300, buttonWidth: 20, buttonHeight: 20 };
  const tell = (toolTipsText: string, toolTipsOffset = 300) =>
    act(() => AppEvents.emit(ToolTips.ToolTipsEvent, { ...place, toolTipsText, toolTipsOffset }));
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  test('a tooltip closes after two seconds, on a second press, or when it is dismissed', () => {
    render(<ToolTipsLayer />);
    tell('At most 5');
    wait(1999);
    expect(screen.getByText('At most 5')).toBeOnTheScreen();
    wait(1);
    expect(screen.queryByText('At most 5')).toBeNull();

    tell('At most 5');
    tell('At most 5');
    expect(screen.queryByText('At most 5')).toBeNull();
    // The third toast has its own two seconds.
    wait(1500);
    tell('At most 5');
    wait(1500);
    expect(screen.getByText('At most 5')).toBeOnTheScreen();
    act(() => AppEvents.emit(ToolTips.ToolTipsDismissEvent));
    expect(screen.queryByText('At most 5')).toBeNull();
  });

  test('a limit that is hit again keeps its notice', () => {
    render(<ToolTipsLayer />);
    const stepper = { measureInWindow: (tell: (...place: number[]) => void) => tell(20, 300, 120, 30) } as never;
    for (let digits = 0; digits < 2; digits++) act(() => ToolTips.showLimit(stepper, 'At most 5'));
    expect(screen.getByText('At most 5')).toBeOnTheScreen();
  });

  test('nothing shows without a text or a position, and an open tooltip stays', () => {
    render(<ToolTipsLayer />);
    tell('');
    tell('Hidden', 0);
    expect(screen.queryByText('Hidden')).toBeNull();
    tell('Open');
    tell('Hidden', 0);
    wait(5000);
    expect(screen.getByText('Open')).toBeOnTheScreen();
  });
});

test('the newest toast shows for its full duration', () => {
  jest.useFakeTimers();
  render(<ToastView />);
  act(() => Toast.show('First'));
  act(() => jest.advanceTimersByTime(800));
  act(() => Toast.show('Second'));
  act(() => jest.advanceTimersByTime(800));
  expect(screen.queryByText('First')).toBeNull();
  expect(screen.getByText('Second')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Second')).toBeNull();
  jest.useRealTimers();
});

test('a toast that leads somewhere goes there once, and disappears with its page', () => {
  const page = { key: 'product' };
  let tell = () => {};
  const addListener = (_: string, listener: () => void) => {
    tell = listener;
    return () => undefined;
  };
  Object.assign(NavigationService.navigationRef, { current: { getCurrentRoute: () => ({ ...page }), addListener } });
  const onPress = jest.fn();
  const show = () => act(() => Toast.show('Added', { duration: 3000, way: { label: 'View bag', onPress } }));
  const toast = () => screen.queryByRole('button');
  render(<ToastView />);
  show();
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(toast()).toBeNull();

  show();
  act(() => tell());
  expect(toast()).toBeOnTheScreen();
  page.key = 'home';
  act(() => tell());
  expect(toast()).toBeNull();
  NavigationService.navigationRef.current = null;
});

test.each([
  [true, true, 'false'],
  ['true', true, 'false'],
  [false, false, 'true'],
  ['false', false, 'true'],
  [undefined, false, 'true'],
  ['', true, 'true'],
  [1, false, 'true'],
])('a radio button with %p', (isSelected, isChecked, reported) => {
  const onPress = jest.fn();
  render(<RadioButton aria-label="Agree" isSelected={isSelected} onPress={onPress} />);
  expect(screen.getByRole('checkbox', { checked: isChecked })).toBeOnTheScreen();
  press('checkbox', 'Agree');
  expect(onPress).toHaveBeenCalledWith(reported);
});

describe('a group of options', () => {
  const rows: RadioRow[] = [
    { display: 'Price', selected: true },
    { display: 'Rating', selected: true },
  ];
  const chosen = (list: RadioRow[]) => list.map(({ selected }) => selected);

  test('a sort always keeps one option selected, unless allowCancel is set', () => {
    const clickAction = jest.fn();
    const props = { typeValue: 'sorting', dataList: rows, clickAction } as const;
    const { rerender } = render(<RadioButtonGroupWithText {...props} />);
    press('radio', 'Rating');
    press('radio', 'Rating');
    rerender(<RadioButtonGroupWithText {...props} allowCancel />);
    press('radio', 'Rating');
    expect(clickAction.mock.calls.map(([list]) => chosen(list))).toEqual([
      [false, true],
      [false, true],
      [false, false],
    ]);
  });

  test('new options are used when refreshCount changes, and a press returns the option', () => {
    const clickAction = jest.fn();
    const group = createRef<RadioGroupHandle<RadioRow>>();
    const { rerender } = render(
      <RadioButtonGroupWithText ref={group} dataList={[{ display: 'A' }]} clickAction={clickAction} />,
    );
    press('radio', 'A');
    const next = [{ display: 'B' }, { display: 'C', selected: true }];
    rerender(<RadioButtonGroupWithText ref={group} dataList={next} clickAction={clickAction} />);
    expect(screen.getByText('A')).toBeOnTheScreen();
    rerender(<RadioButtonGroupWithText ref={group} dataList={next} refreshCount={1} clickAction={clickAction} />);
    press('radio', 'B');
    press('radio', 'C');
    expect(clickAction.mock.calls).toEqual([
      [0, { display: 'A', radioID: 0, selected: false }],
      [0, null],
      [1, { display: 'C', radioID: 1, selected: true }],
    ]);
    expect(group.current?._checkSelected(1)).toBe(true);
  });
});

test('a rating starts with all stars and reports the pressed star', () => {
  const onPress = jest.fn();
  render(<Rating isSelectable onPress={onPress} />);
  expect(screen.getByRole('radio', { name: 'Stars: 5', checked: true })).toBeOnTheScreen();
  press('radio', 'Stars: 3');
  expect(onPress).toHaveBeenCalledWith(3);
  expect(screen.getByRole('radio', { name: 'Stars: 3', checked: true })).toBeOnTheScreen();
});

test('keywords in a text are links, also with special characters and when they overlap', () => {
  const terms = jest.fn();
  const all = jest.fn();
  render(
    <HighlightTextWithAction
      textToHighlight="Terms (new), or just Terms. Terms!"
      arrKeywordWithAction={{ Terms: terms, 'Terms (new)': all }}
    />,
  );
  press('link', 'Terms (new)');
  expect(all).toHaveBeenCalledTimes(1);
  const links = screen.getAllByRole('link', { name: 'Terms' });
  expect(links).toHaveLength(2);
  for (const link of links) fireEvent.press(link);
  expect(terms).toHaveBeenCalledTimes(2);
});

test.each([
  [0, 100, 0],
  [50, 200, 25],
  [300, 200, 100],
  [300, 0, 100],
])('progress %p of %p', (progress, max, now) => {
  render(<ProgressBar progress={progress} max={max} />);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now });
});

test('wheels: a selected text that the new options lack is replaced by the first option', () => {
  const onConfirm = jest.fn();
  const areas = { Kowloon: ['Mong Kok', 'Jordan'], Island: ['Central', 'Admiralty'] };
  const props = { isOpen: true, selected: ['Kowloon', 'Jordan'], onConfirm, onCancel: jest.fn() };
  const { rerender } = render(<WheelPicker {...props} columns={[Object.keys(areas), areas.Kowloon]} />);
  press('button', 'Confirm');
  rerender(<WheelPicker {...props} columns={[Object.keys(areas), areas.Island]} />);
  press('button', 'Confirm');
  expect(onConfirm.mock.calls).toEqual([
    [
      ['Kowloon', 'Jordan'],
      [0, 1],
    ],
    [
      ['Kowloon', 'Central'],
      [0, 0],
    ],
  ]);
});
