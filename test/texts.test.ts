import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const { readTexts } = require('../scripts/texts');

const root = join(__dirname, '..');
const { texts, problems } = readTexts(join(root, 'src/texts'));

/** The text between the brackets of a call that begins at `start`. */
function argumentsAt(code: string, start: number): string {
  let depth = 1;
  let end = start;
  while (depth > 0 && end < code.length) {
    if (code[end] === '(') depth += 1;
    if (code[end] === ')') depth -= 1;
    end += 1;
  }
  return code.slice(start, end - 1);
}

/** The keys that a file passes to calls which show texts; keys that are composed at run time are not found. */
function keysIn(code: string): string[] {
  const calls = [...code.matchAll(/\b(?:translate|showLocal|showLocalWithTitle)\(/g)];
  return calls.flatMap((call) => {
    const values = argumentsAt(code, call.index + call[0].length);
    return [...values.matchAll(/(['"])([a-z][A-Za-z0-9]*(?:_[A-Za-z0-9]+)+)\1/g)].map((found) => found[2] as string);
  });
}

test('every text is written in every language, once', () => {
  expect(problems).toEqual([]);
});

const src = join(root, 'src');
const files = readdirSync(src, { recursive: true, encoding: 'utf8' }).filter((file) => /(?<!\.test)\.tsx?$/.test(file));

// The build finds the screens that need such a key by its first part.
test('a key that is built at run time starts with literal text', () => {
  const headless = /I18n\.translate\(\s*(`\$\{|[^),`'"]*\+|\[)/;
  expect(files.filter((file) => headless.test(readFileSync(join(src, file), 'utf8')))).toEqual([]);
});

test('every key that the code shows has a text', () => {
  const used = files.flatMap((file) => keysIn(readFileSync(join(src, file), 'utf8')).map((key) => ({ file, key })));
  expect(used.length).toBeGreaterThan(0);
  expect(used.filter(({ key }) => !texts[key]).map(({ file, key }) => `${file}: ${key}`)).toEqual([]);
});
