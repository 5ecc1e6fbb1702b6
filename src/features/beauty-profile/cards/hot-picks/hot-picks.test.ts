import { toHotPicks } from './hot-picks';

const looks = ['a', 'b'].map((lookId) => ({ lookId, lookName: `Look ${lookId}` }));
const seen = (hotLookName: string, isBrowsed = true, lastClickedTime: unknown = 1) => ({
  hotLookName,
  isBrowsed,
  lastClickedTime,
});

test.each([
  ['by id', [seen('b')], [false, true]],
  ['not by name', [seen('Look a')], [false, false]],
  ['by the first entry', [seen('a', false), seen('a')], [false, false]],
  ['not at all with one unreadable entry', [seen('a'), seen('b', true, 'yesterday')], [false, false]],
  ['not at all without a history', undefined, [false, false]],
])('looks are marked as browsed %s', (_, history, expected) => {
  expect(toHotPicks(looks, history, '').map(({ isBrowsed }) => isBrowsed)).toEqual(expected);
});

test.each([
  ['', [false, false]],
  ['a,b', [true, true]],
  ['a, b', [true, false]],
])('the crowns "%s"', (crowns, expected) => {
  expect(toHotPicks(looks, [], crowns).map(({ hot }) => hot)).toEqual(expected);
});

test.each([[undefined], [[null, ...looks]], [[{ lookId: 1, lookName: 'One' }, ...looks]]])(
  'unreadable looks give no tiles: %j',
  (list) => {
    expect(toHotPicks(list, [], '')).toEqual([]);
  },
);
