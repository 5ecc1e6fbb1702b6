import { coverableScreen } from '@test/coverable-screen';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Text, View } from 'react-native';
import { SteadyPlace } from './SteadyPlace';

const HEIGHT = 100;
const { tell, inScreen } = coverableScreen();
const block = (isEmpty: boolean) =>
  inScreen(
    <SteadyPlace isEmpty={isEmpty}>
      <Text>Offers</Text>
    </SteadyPlace>,
  );

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const place = () => screen.UNSAFE_queryByType(View);

/** The block was there for a while, and turns out to be empty. */
function empty({ top = 200, after = 1000 } = {}) {
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((done) => done(0, top, 375, HEIGHT));
  render(block(false));
  fireEvent(screen.UNSAFE_getByType(View), 'layout', { nativeEvent: { layout: { width: 375, height: HEIGHT } } });
  jest.advanceTimersByTime(after);
  screen.rerender(block(true));
  expect(screen.queryByText('Offers')).toBeNull();
}

test('an empty block keeps its place until another page comes to the front', () => {
  empty();
  expect(place()?.props.style).toEqual({ height: HEIGHT });
  act(() => tell('blur'));
  expect(place()).toBeNull();
  act(() => tell('focus'));
  expect(place()).toBeNull();
  screen.rerender(block(false));
  expect(screen.getByText('Offers')).toBeOnTheScreen();
});

test.each([
  ['at the foot of the screen', { top: Dimensions.get('window').height - HEIGHT }],
  ['right after it has appeared', { after: 300 }],
])('an empty block gives its place back %s', (_when, where) => {
  empty(where);
  expect(place()).toBeNull();
});

test('a block that is empty from the start takes no place', () => {
  render(block(true));
  expect(place()).toBeNull();
});
