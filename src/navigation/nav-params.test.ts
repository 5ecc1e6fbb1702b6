import { NavParams } from './nav-params';

const { getParam } = NavParams;

test.each([
  [0, 0],
  ['', ''],
  [false, false],
  [null, 'Home'],
  [undefined, 'Home'],
])('the parameter %p is read as %p', (tab, expected) => {
  expect(getParam({ route: { params: { tab } } }, 'tab', 'Home')).toBe(expected);
});

test('a screen without parameters takes the fallback', () => {
  const screens: ({ route?: { params?: { tab?: number } } } | undefined)[] = [{ route: {} }, {}, undefined];
  expect(screens.map((screen) => getParam(screen, 'tab', 1))).toEqual([1, 1, 1]);
  expect(getParam(screens[0], 'tab')).toBeUndefined();
});
