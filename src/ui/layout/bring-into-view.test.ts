import type { HostInstance, ScrollView } from 'react-native';
import { Spacing } from '../tokens/design-tokens';
import { bringIntoView } from './bring-into-view';

const margin = Spacing.larger;
const standing = (top: number, height: number) => ({
  measureInWindow: (tell: (...box: number[]) => void) => tell(0, top, 375, height),
});

// The page begins 100 points down the window, is 400 high and is scrolled by 500.
test.each([
  ['in view', 600, 80, undefined],
  ['above', 200, 80, 200 - margin],
  ['the first', 8, 80, 0],
  ['below', 1000, 80, 680 + margin],
  ['higher than the page', 1000, 600, 1000],
])('a view that is %s', (_name, y, height, wanted) => {
  const scrollTo = jest.fn();
  const page = { scrollTo, getInnerViewRef: () => ({}), getNativeScrollRef: () => standing(100, 400) };
  const view = {
    ...standing(100 + y - 500, height),
    measureLayout: (_: unknown, tell: (x: number, y: number) => void) => tell(0, y),
  };
  bringIntoView(page as unknown as ScrollView, view as unknown as HostInstance);
  expect(scrollTo.mock.calls[0]?.[0].y).toBe(wanted);
});
