import { sampleBrands } from '../samples/sample-brands';
import { sectionsOf } from './letter-sections';

test('names are sorted and grouped by their first letter; those without one come last', () => {
  const names = ['3CE', 'élan', 'Birch', ' Echo', '花王', undefined];
  const sections = sectionsOf(names.map((name) => ({ name })));
  expect(sections.map(({ letter, entries }) => [letter, ...entries.map(({ name }) => name)])).toEqual([
    ['B', 'Birch'],
    ['E', ' Echo', 'élan'],
    ['花', '花王'],
    ['#', undefined, '3CE'],
  ]);
});

test('letters without a name are left out, and a duplicate name shows twice', () => {
  const sections = sectionsOf(sampleBrands);
  expect(sections.map(({ letter }) => letter).join('')).toBe('ABCDEFGHIJKLMNOPRSTVWXYZ');
  expect(sections.slice(0, 3).map(({ entries }) => entries.length)).toEqual([3, 7, 1]);
});
