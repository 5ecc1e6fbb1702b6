// Guards the app, and ends with one line of counts. `npm test` takes the first journey of each file, as it shows its main
// way; `npm test -- --all` takes all journeys, and also bundles the app for phones.
const { existsSync, mkdirSync, readFileSync, rmSync } = require('node:fs');
const { join } = require('node:path');
const { setTimeout: pause } = require('node:timers/promises');
const { install } = require('./install');
const { runJourneys } = require('./journeys');
const { build, root, run, runPackage, stop } = require('./processes');

// Without the `--` in the middle, npm takes `--all` for an option of its own, and tells of it only here.
const [option = process.env.npm_config_all && '--all'] = process.argv.slice(2);
const isQuick = option !== '--all';
if (option && isQuick) stop(`Unknown option ${option}: there is only --all`);

const results = join(root, 'dist/test-results');
const totals = { passed: 0, failed: 0 };

/** A check without counts of its own counts as one. */
const single = ({ code }) => ({ passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1 });

function jestCounts({ code }) {
  const file = join(results, 'jest.json');
  if (!existsSync(file)) return { passed: 0, failed: 1 };
  const { numPassedTests: passed, numFailedTests, numRuntimeErrorTestSuites } = JSON.parse(readFileSync(file, 'utf8'));
  const failed = numFailedTests + numRuntimeErrorTestSuites;
  return { passed, failed: code !== 0 && failed === 0 ? 1 : failed };
}

/** Runs one check, and shows its output when it fails. */
async function check(name, work, count = single) {
  const start = Date.now();
  const result = await work;
  const { passed, failed } = count(result);
  totals.passed += passed;
  totals.failed += failed;
  const seconds = Math.round((Date.now() - start) / 1000);
  console.log(
    `${failed ? '✗' : '✓'} ${name} (${seconds} s)${passed + failed > 1 ? `: ${passed} passed, ${failed} failed` : ''}`,
  );
  if (failed) console.log(`\n${result.output.trim()}\n`);
  return failed === 0;
}

/**
 * A machine that has just started often installs updates of its own, and holds apt's locks meanwhile. Its own option to
 * wait leaves out the lock of `update`.
 */
const LONGEST_WAIT = 300_000;

async function chromium() {
  const find = () => runPackage('tsx', ['-e', "require('./e2e/support/chromium').chromiumPath()"], { quiet: true });
  if ((await find()).code === 0) return { code: 0, output: '' };
  console.log('Installing Chromium …');
  const asRoot = process.getuid?.() === 0 ? [] : ['sudo', '-n'];
  const apt = async (...values) => {
    const [program, ...rest] = [...asRoot, 'apt-get', ...values];
    const latest = Date.now() + LONGEST_WAIT;
    for (;;) {
      const env = { DEBIAN_FRONTEND: 'noninteractive', LC_ALL: 'C' };
      const result = await run(program, rest, { quiet: true, env });
      const isLocked = result.code !== 0 && result.output.includes('Could not get lock');
      if (!isLocked || Date.now() > latest) return result;
      await pause(2000);
    }
  };
  const installBrowser = (browser) =>
    apt('install', '-y', '--no-install-recommends', browser, 'fonts-noto-cjk', 'fonts-noto-core');
  await apt('update');
  // The headless shell needs a third less CPU, but not every system offers it as a package.
  const alone = await installBrowser('chromium-headless-shell');
  const { output } = alone.code === 0 ? alone : await installBrowser('chromium');
  const { code } = await find();
  const advice = 'Chromium is missing and could not be installed. Install it, or name it in CHROMIUM_PATH.';
  return { code, output: code === 0 ? '' : `${output}\n${advice}` };
}

/** One after the other: with the browser's, all three at once need more memory than small machines have. */
async function phoneBundles() {
  await check('bundle for Android', build('android', { quiet: true }));
  await check('bundle for iOS', build('ios', { quiet: true }));
}

async function main() {
  await install();
  rmSync(results, { recursive: true, force: true });
  mkdirSync(results, { recursive: true });
  require('./texts').writeTranslations(root);

  const jest = runPackage('jest', ['--json', `--outputFile=${join(results, 'jest.json')}`], { quiet: true });
  const [hasBrowser, hasApp] = await Promise.all([
    check('Chromium', chromium()),
    check('bundle for the browser', build('web', { quiet: true })),
    check('types', runPackage('tsc', ['--noEmit'], { quiet: true })),
    check('lint', runPackage('biome', ['check', '.'], { quiet: true })),
    check('unused code', runPackage('knip', ['--no-config-hints'], { quiet: true })),
    check('code that only tests use', runPackage('knip', ['--production', '--no-config-hints'], { quiet: true })),
    check('rules and services', jest, jestCounts),
    isQuick || phoneBundles(),
  ]);
  // Journeys have deadlines, so nothing else runs beside them.
  const journeys = isQuick ? 'first journey of each file, in the browser' : 'journeys in the browser';
  if (hasBrowser && hasApp) await check(journeys, runJourneys({ isQuick }), (counts) => counts);
  console.log(`\n${totals.passed} passed, ${totals.failed} failed`);
  process.exit(totals.failed ? 1 : 0);
}

main();
