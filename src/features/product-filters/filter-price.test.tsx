/*
 * Checks the price slider through its two text fields and through a touch driven by hand. `open`
 * renders it with a balance of 80 points in the store and returns the handlers for start, move and
 * end, which the tests call directly; `bounds` reads the two fields. The default range of 0 to 120
 * on a bar of 240 makes two points on the screen one unit of price, which explains the expected
 * figures.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { type RootState, rootReducer } from '@/store/root-reducer';
import { PanGesture } from '@/ui/gestures/pan-gesture';
import { FilterPrice } from './FilterPrice';

jest.mock('@/config/language/i18n', () => ({ I18n: { translate: (key: string) => key } }));

type Props = ComponentProps<typeof FilterPrice>;
/**
 * Only the codes are filled in, as the slider's range follows from them.
 */
const facetOf = (...codes: string[]): Props['facet'] => ({
  code: 'priceValue',
  values: codes.map((code) => ({ code })),
});

/** Renders the slider, 240 points wide, and returns the three steps of a touch on it. */
function open(props: Props) {
  // The spy lets the real call through and records its arguments, which are the touch handlers.
  const initPan = jest.spyOn(PanGesture, 'initPan');
  const points = { userWsDTO: { pointBalanceInformation: { overallPointsBalance: 80 } } };
  const store = legacy_createStore(() => ({ ...rootReducer(undefined, { type: '' }), points }) as unknown as RootState);
  render(
    <Provider store={store}>
      <FilterPrice facet={facetOf('0', '35', '120.9')} priceHeader="HK$" {...props} />
    </Provider>,
  );
  const views = screen.UNSAFE_getAllByType(View);
  // The test renderer measures nothing, so the bar's width has to be sent as an event.
  const bar = views.find((view) => view.props.onLayout);
  if (bar) fireEvent(bar, 'layout', { nativeEvent: { layout: { width: 240 } } });
  // With the left edge at 0, a touch's `pageX` equals its place on the bar.
  views[0]?.instance.measureInWindow.mockImplementation((done: (x: number) => void) => done(0));
  return initPan.mock.lastCall ?? [];
}
const bounds = () =>
  ['plp_filter_lowestPrice', 'plp_filter_highestPrice'].map((name) => screen.getByLabelText(name).props.value);

// Each row overrides the default props. 120.9 is shown as 120, and an open end shows the top of
// the range.
test.each<[string, Props, string[]]>([
  ['the whole range', {}, ['HK$0', 'HK$120']],
  ['no values', { facet: facetOf() }, ['HK$0', 'HK$0']],
  ['the range of the query', { queryValue: ':new:priceValue:%5B10+TO+50%5D' }, ['HK$10', 'HK$50']],
  ['an open end', { queryValue: ':new:priceValue:%5B10+TO+*%5D' }, ['HK$10', 'HK$120']],
  ['no more points than the member has', { followWithMemberPointBalance: true }, ['HK$0', 'HK$80']],
])('starts with %s', (_, props, expected) => {
  open(props);
  expect(bounds()).toEqual(expected);
});

test('a typed limit is applied when the field loses focus, within the range, and stops at the other one', () => {
  const onPriceChange = jest.fn();
  open({ onPriceChange, queryValue: ':new:priceValue:%5B10+TO+50%5D' });
  const field = screen.getByLabelText('plp_filter_lowestPrice');
  fireEvent.changeText(field, 'HK$30');
  expect(onPriceChange).not.toHaveBeenCalled();
  fireEvent(field, 'blur');
  fireEvent.changeText(field, 'HK$99');
  fireEvent(field, 'blur');
  fireEvent.changeText(field, 'HK$');
  fireEvent(field, 'blur');
  const highest = screen.getByLabelText('plp_filter_highestPrice');
  for (const [changed, typed] of [
    [highest, 'HK$999'],
    [field, 'HK$60'],
    [highest, 'HK$20'],
  ] as const) {
    fireEvent.changeText(changed, typed);
    fireEvent(changed, 'blur');
  }
  // 99 stops at the upper 50, the emptied field counts as 0, 999 is cut to 120, and 20 stops at
  // the lower 60.
  expect(onPriceChange.mock.calls).toEqual([
    [30, 50],
    [50, 50],
    [0, 50],
    [0, 120],
    [60, 120],
    [60, 60],
  ]);
});

test("a hosted search's bar begins at 0 and moves in tenths, and a typed limit pushes the other one on", () => {
  const onPriceChange = jest.fn();
  const queryValue = ':priceValue:%5B12.5+TO+99.9%5D';
  const [start, move, end] = open({ isAlgolia: true, facet: facetOf('12.5', '120.9'), onPriceChange, queryValue });
  expect(bounds()).toEqual(['HK$12', 'HK$99']);
  // 12.5 of 120 on a bar of 240 points.
  act(() => start?.(0, 0, 27));
  // Travel counts from the thumb at 25, not from the touch at 27: 25 + 95.4 = 120.4, and half of
  // that is 60.2.
  act(() => move?.(95.4));
  act(() => end?.());
  const highest = screen.getByLabelText('plp_filter_highestPrice');
  fireEvent.changeText(highest, 'HK$50');
  fireEvent(highest, 'blur');
  // 50 lies below the lower 60.2, which therefore moves to one tenth under it, 49.9.
  expect(onPriceChange.mock.calls).toEqual([
    [60.2, 99.9],
    [49.9, 50],
  ]);
});

test('a dragged thumb moves its limit and stops at the other one', () => {
  const onPriceChange = jest.fn();
  const onPriceChangeEnd = jest.fn();
  const [start, move, end] = open({ onPriceChange, onPriceChangeEnd });
  const drag = (pageX: number, ...travels: number[]) => {
    act(() => start?.(0, 0, pageX));
    for (const travel of travels) act(() => move?.(travel));
    act(() => end?.());
  };
  // Beside the thumbs, and there and back again: nothing changes.
  drag(100, 50);
  drag(5, 80, 0);
  // A move of 80 and back reports no change, yet the end of the touch is still reported, once for
  // each of the two.
  expect([onPriceChange.mock.calls.length, onPriceChangeEnd.mock.calls.length]).toEqual([0, 2]);
  drag(240, -120);
  drag(5, 61);
  drag(63, 200);
  // 240 - 120 is 120 points, or 60. A travel of 61 gives 30.5, cut to 30. The last would reach 130
  // but stops at 60.
  expect(onPriceChange.mock.calls).toEqual([
    [0, 60],
    [30, 60],
    [60, 60],
  ]);
  // They overlap: the direction decides which one is meant.
  drag(122, 40);
  // Both thumbs stand at 120 points; a move to the right takes the upper one to 160, or 80.
  expect(onPriceChange).toHaveBeenLastCalledWith(60, 80);
});
