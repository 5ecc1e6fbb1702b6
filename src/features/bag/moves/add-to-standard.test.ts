import { missingFromBag } from './add-to-standard';

const express = { a: 2, b: 1 };
test.each([
  ['the first add', express, { a: 3 }, { a: 3 }, express, { a: 3, b: 0 }],
  ['the same again', express, { a: 5, b: 1 }, { a: 3 }, {}, { a: 3, b: 0 }],
  ['one more unit since', { a: 3, b: 1 }, { a: 5, b: 1 }, { a: 3 }, { a: 1 }, { a: 3, b: 0 }],
  ['one taken out of the standard bag again', express, { a: 5 }, { a: 3 }, { b: 1 }, { a: 3, b: 0 }],
  ['an ordered standard bag', express, {}, { a: 3 }, express, { a: 0, b: 0 }],
])('what the standard bag still lacks: %s', (_, wanted, standard, before, missing, own) => {
  expect(missingFromBag(wanted, standard, before)).toEqual({ missing, before: own });
});
