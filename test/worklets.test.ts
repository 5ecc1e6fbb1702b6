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

// Worklets run on a phone's UI thread, where a call of any other function ends the app. Browsers and Jest allow it.
test('worklets call worklets only', () => {
  const files = readdirSync(src, { recursive: true, encoding: 'utf8' }).filter((file) => /\.tsx?$/.test(file));
  const calls = files.flatMap((name) => {
    const file = join(src, name);
    const imports = importsOf(file);
    // The directive is the first line of the function, which ends where the indentation does.
    const worklets = [...read(file).matchAll(/\n( *) {2}'worklet';\n([\s\S]*?)\n\1\}/g)];
    return worklets.flatMap(([, , body = '']) =>
      [...body.matchAll(/\b(\w+)\(/g)].map(([, called = '']) => ({ name, called, source: imports.get(called) })),
    );
  });
  expect(calls.length).toBeGreaterThan(0);
  const others = calls.filter(({ source }) => source && !read(source).includes("'worklet'"));
  expect(others.map(({ name, called }) => `${name}: ${called}`)).toEqual([]);
});
