/*
 * Checks the structure of the source by reading its files as text, without running them. The list
 * of files is made once at load; each test filters it, looks for forbidden imports or patterns and
 * collects the offenders. Two of the tests share `importsOf`, which turns imports into paths
 * relative to src/, so that the first folder of a path names its room.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';
import { markets } from '@/config/markets';

// The rooms of src/, lowest first. A file may import from its own room and from the rooms before it.
const rooms = [
  'basics',
  'records',
  'platform',
  'store',
  'config',
  'session',
  'navigation',
  'alerts',
  'rules',
  'analytics',
  'network',
  'services',
  'ui',
  'flows',
  'features',
  'app',
];
// Screens reach backends through actions only.
const closed: Record<string, string[]> = {
  ui: ['network', 'services'],
  flows: ['network', 'services'],
  features: ['network', 'services'],
};

const src = join(__dirname, '../src');
const files = readdirSync(src, { recursive: true, encoding: 'utf8' }).filter((file) => /\.tsx?$/.test(file));

/** The files in src/ that a file imports; types may come from anywhere, they are gone in the built app. */
function importsOf(file: string): string[] {
  const text = readFileSync(join(src, file), 'utf8');
  // The first alternative finds static imports and re-exports, also over several lines, and skips
  // those that begin with `import type` or `export type`. The second finds dynamic imports. Both
  // expect single quotes, and `matchAll` throws without the `g` flag.
  const found = text.matchAll(/(?:^|\n)\s*(?:import|export)\s+(?!type\b)[^;'"]*?from\s+'([^']+)'|import\('([^']+)'\)/g);
  return [...found].flatMap((match) => {
    const name = match[1] ?? match[2] ?? '';
    // '@/store/cart/actions' becomes 'store/cart/actions'.
    if (name.startsWith('@/')) return [name.slice(2)];
    // './actions' in store/cart/index.ts becomes 'store/cart/actions' too. Names of packages give
    // an empty list, which `flatMap` drops.
    return name.startsWith('.') ? [relative(src, resolve(src, dirname(file), name))] : [];
  });
}

test('rooms import only from the rooms before them', () => {
  const wrong = files
    .filter((file) => !/\.test\.tsx?$/.test(file))
    .flatMap((file) => {
      const room = file.split('/')[0] ?? '';
      return importsOf(file)
        .filter((target) => {
          const other = target.split('/')[0] ?? '';
          // `indexOf` gives -1 for an unknown folder, which would put it below 'basics', so such
          // pairs are left out first.
          if (!rooms.includes(other) || !rooms.includes(room)) return false;
          // store (3) may not import services (11), because 11 > 3. features (14) stands above
          // network (10), but `closed` forbids that pair.
          return rooms.indexOf(other) > rooms.indexOf(room) || closed[room]?.includes(other);
        })
        .map((target) => `${file} imports ${target}`);
    });
  // Comparing the list, rather than its length, makes a failure name the offending files.
  expect(wrong).toEqual([]);
});

test('no screen uses its own HTTP client', () => {
  const wrong = files
    .filter((file) => closed[file.split('/')[0] ?? ''] && !/\.test\.tsx?$/.test(file))
    .filter((file) => /^import (?!type\b).* from 'axios'/m.test(readFileSync(join(src, file), 'utf8')));
  expect(wrong).toEqual([]);
});

test('a feature is imported by other features only through its index', () => {
  const wrong = files
    .filter((file) => /^features\/[^/]+\//.test(file) && !/\.test\.tsx?$/.test(file))
    .flatMap((file) => {
      const feature = file.split('/')[1];
      // 'features/payment' passes, while 'features/payment/pay' is reported unless the importing
      // file belongs to payment itself.
      return importsOf(file)
        .filter((target) => /^features\/[^/]+\/./.test(target) && target.split('/')[1] !== feature)
        .map((target) => `${file} imports ${target}`);
    });
  expect(wrong).toEqual([]);
});

test('the chosen market counts everywhere, by the facts of its record', () => {
  // Below config/, where the record is: the initial state, and rules that are given the market.
  const belowTheRecord = [
    'store/biometric/slice.ts',
    'store/delivery/modes-of-market.ts',
    'store/express-destination.ts',
  ];
  // Events are told apart by the build that sent them.
  const nameTheBuild = ['analytics/o2ai-records.ts', 'basics/is-production-build.ts'];
  const id = `'tvy[a-z]{2}'`;
  const codes = `(?:${Object.keys(markets).join('|')})`;
  // Row one finds comparisons, cases, lists and object keys with a market id, row two helper calls
  // and patterns that list market codes, row three text tests on a region or market. There is no
  // `g` flag, since `test` would then carry its position from one file to the next.
  const comparison = new RegExp(
    [
      `[!=]== ${id}|${id} [!=]==|case ${id}|\\[${id}|\\btvy[a-z]{2}:`,
      `isOfCountry\\('|marketOf\\([^)]*\\) [!=]==|/${codes}(?:\\|${codes})+/`,
      `(?:[rR]egion|[mM]arket)(?:\\(\\))?\\.(?:includes|startsWith|endsWith)\\('`,
    ].join('|'),
  );
  const wrong = files
    .filter((file) => !file.startsWith('config/') && !/\.test\.tsx?$/.test(file))
    .flatMap((file) => {
      const text = readFileSync(join(src, file), 'utf8');
      // An entry is false or a message, and one file can give both messages; the falsy ones are
      // dropped before the comparison.
      return [
        !belowTheRecord.includes(file) && comparison.test(text) && `${file} compares the market's id`,
        !nameTheBuild.includes(file) && text.includes('APP_ENVIRONMENT') && `${file} asks for the build`,
      ];
    });
  expect(wrong.filter(Boolean)).toEqual([]);
});
