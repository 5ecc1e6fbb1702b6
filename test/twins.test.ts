import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

test('every twin stands in the list that the compiler checks, and has the ending of its file', () => {
  const files = readdirSync(join(__dirname, '../src'), { recursive: true, encoding: 'utf8' });
  const list = readFileSync(join(__dirname, 'twins.ts'), 'utf8');
  const inBrowsers = files.filter((file) => /\.web\.tsx?$/.test(file));
  // The others are parts of a twin, which asks for them by their whole name.
  const twins = inBrowsers.filter((file) =>
    files.some((own) => own.replace(/\.tsx?$/, '') === file.replace(/\.web\.tsx?$/, '')),
  );
  expect(twins.length).toBeGreaterThan(0);
  expect(twins.filter((file) => !files.includes(file.replace('.web.', '.')))).toEqual([]);
  expect(twins.filter((file) => !list.includes(`import('@/${file.replace(/\.tsx?$/, '')}')`))).toEqual([]);
});
