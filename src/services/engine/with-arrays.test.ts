import { pageComponentLists, withArrays } from './with-arrays';

test.each<[unknown, string[], unknown]>([
  [{ carts: null, page: 1 }, ['carts'], { carts: [], page: 1 }],
  [{ carts: {} }, ['carts'], { carts: [] }],
  [{ data: null }, ['data.missions'], { data: { missions: [] } }],
  [{}, [''], []],
  [{ carts: [null, { entries: 'none' }] }, ['carts', 'carts.entries'], { carts: [{ entries: [] }] }],
  [{ data: {} }, ['data?'], { data: [] }],
  [{ data: null }, ['data?', 'slots.items?'], {}],
  [{ slots: [{ items: 1 }, {}] }, ['slots.items?'], { slots: [{ items: [] }, {}] }],
  [{ data: [{ pageComponentVOList: {} }, {}] }, pageComponentLists, { data: [{ pageComponentVOList: [] }, {}] }],
  [{ ids: [0, ''] }, ['ids'], { ids: [0, ''] }],
])('%j with lists at %j', (data, places, mended) => {
  expect(withArrays({ status: 200, data }, places)).toEqual({ status: 200, data: mended });
});

test.each(['', null, '<html>'])('the body %j is a failure, not an empty list', (data) => {
  expect(() => withArrays({ status: 200, data }, ['carts'])).toThrow();
});
