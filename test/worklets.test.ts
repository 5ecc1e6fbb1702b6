import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const src = join(__dirname, '../src');
const read = (file: string) => readFileSync(file, 'utf8');

/** Where the functions of our own come from that a file imports, by their names. */
function importsOf(file: string): Map<string, string> {
  const imports = [...read(file).matchAll(/import \{([^}]*)\} from '([@.]\/?[^']*)'/g)];
  return new Map(
    imports.flatMap(([, names = '', from = '']) => {
      const path = from.startsWith('@/') ? join(src, from.slice(2)) : join(dirname(file), from);
      const source = [`${path}.ts`, `${path}.tsx`].find((one) => existsSync(one));
      return source ? names.split(',').map((name) => [name.trim(), source] as const) : [];
    }),
  );
}

/** What stands between the parenthesis at `start` and its end. */
function inParentheses(text: string, start: number): string {
  let depth = 0;
  for (let at = start; at < text.length; at++) {
    if (text[at] === '(') depth += 1;
    else if (text[at] === ')') depth -= 1;
    if (depth === 0) return text.slice(start, at);
  }
  return '';
}

/** The code of the functions that say so, and of those that Babel makes worklets by their place. */
function workletsOf(text: string): string[] {
  // The directive is the first line of the function, which ends where the indentation does.
  const declared = [...text.matchAll(/\n( *) {2}'worklet';\n([\s\S]*?)\n\1\}/g)].map(([, , body = '']) => body);
  // Gestures that run on the JavaScript thread may call anything.
  if (!/'react-native-(reanimated|gesture-handler)'/.test(text) || text.includes('.runOnJS(true)')) return declared;
  const places = text.matchAll(
    /\b(useAnimated\w+|useDerivedValue|scheduleOnUI)\(|\.on(Begin|Start|Update|Change|End)\(/g,
  );
  return [...declared, ...[...places].map((place) => inParentheses(text, place.index + place[0].length - 1))];
}

// Worklets run on a phone's UI thread, where a call of any other function ends the app. Browsers and Jest allow it.
test('worklets call worklets only', () => {
  const files = readdirSync(src, { recursive: true, encoding: 'utf8' }).filter((file) => /\.tsx?$/.test(file));
  const calls = files.flatMap((name) => {
    const file = join(src, name);
    const imports = importsOf(file);
    const text = read(file);
    const isOwn = (called: string) => new RegExp(`(const ${called} = (async )?\\(|function ${called}\\()`).test(text);
    return workletsOf(text).flatMap((body) =>
      [...body.matchAll(/\b(\w+)\(/g)].map(([, called = '']) => ({
        name,
        called,
        source: imports.get(called) ?? (isOwn(called) && !body.includes(`const ${called} =`) ? file : undefined),
      })),
    );
  });
  expect(calls.length).toBeGreaterThan(0);
  const isWorklet = (called: string, source: string) =>
    new RegExp(`\\b${called}\\b[^;]*\\{\\n *'worklet'`).test(read(source));
  const others = calls.filter(({ called, source }) => source && !isWorklet(called, source));
  expect(others.map(({ name, called }) => `${name}: ${called}`)).toEqual([]);
});
