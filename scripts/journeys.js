// Runs the journeys against the built browser app: all, or with `npm run journeys -- bag` those whose path holds a word.
const { readdirSync, statSync } = require('node:fs');
const { availableParallelism, cpus } = require('node:os');
const { join } = require('node:path');
const { setTimeout } = require('node:timers/promises');
const { root, run } = require('./processes');

/** A browser and its shop keep more than one core busy, but now and then they wait. */
const atOnce = Math.max(1, Math.floor(availableParallelism() * 0.875));
/** As many may run while cores are idle. That cannot be told where the system also counts cores that are not ours. */
const atMost = cpus().length === availableParallelism() ? Math.ceil(atOnce * 1.4) : atOnce;

/** How many cores are idle during the next seconds. */
async function idleCores() {
  const idleTime = () => cpus().reduce((sum, { times }) => sum + times.idle, 0);
  const [start, before] = [performance.now(), idleTime()];
  await setTimeout(10_000);
  return (idleTime() - before) / (performance.now() - start);
}

/** Long files first, so that none runs alone at the end. */
const journeyFiles = (words) =>
  readdirSync(join(root, 'e2e'), { recursive: true })
    .map((name) => `e2e/${name}`)
    .filter((file) => file.endsWith('.test.ts') && (words.length === 0 || words.some((word) => file.includes(word))))
    .sort((one, other) => statSync(join(root, other)).size - statSync(join(root, one)).size);

/** Runs a file: all of it, only its first journey, or those of these names. */
async function runFile(file, { isQuick = false, names = [] }) {
  const only = names.map((name) => `--test-name-pattern=^${name.replace(/[^\p{L}\p{N} ]/gu, '.')}$`);
  const values = ['--require', 'tsx/cjs', '--test-reporter=tap', ...only, file];
  const env = isQuick ? { FIRST_JOURNEY_ONLY: '1' } : {};
  const { code, output } = await run('node', values, { quiet: true, env });
  const count = (name) => Number(output.match(new RegExp(`^# ${name} (\\d+)$`, 'm'))?.[1] ?? 0);
  const reports = [...output.matchAll(/^( *)not ok \d+ - (.*)\n[\s\S]*?^\1 {2}\.\.\.$/gm)].filter(
    ([report]) => !report.includes("type: 'suite'"),
  );
  return {
    file,
    passed: count('pass'),
    failed: Math.max(count('fail') + count('cancelled'), code === 0 ? 0 : 1),
    failedNames: reports.map(([, , name]) => name),
    // What a journey prints as a table is a result of its own.
    table: [...output.matchAll(/^\|.*\|$/gm)].map(([row]) => `    ${row}\n`).join(''),
    output: code === 0 ? '' : `${file}\n${reports.map(([report]) => report).join('\n') || output}\n`,
  };
}

/** Works on `width` items at once, and on up to `most` while that leaves cores idle. */
async function sideBySide(items, width, work, most = width) {
  const waiting = [...items];
  const results = [];
  const worker = async () => {
    while (waiting.length > 0) results.push(await work(waiting.shift()));
  };
  const workers = Array.from({ length: width }, worker);
  // One after the other: each has to show in the next measurement.
  while (workers.length < most && waiting.length > 0) if ((await idleCores()) > 1.5) workers.push(worker());
  await Promise.all(workers);
  return results;
}

/**
 * On a crowded machine a browser now and then misses a deadline. So what failed runs once more when the others have
 * ended; a journey that passes only then counts as passed, and is named, to be looked into.
 */
async function tryAgain(first) {
  if (first.failed === 0) return first;
  const second = await runFile(first.file, { names: first.failedNames });
  // Every one of them must have run: a name that matches nothing fails nothing.
  if (second.failed === 0 && second.passed < first.failed) return first;
  for (const name of first.failedNames.filter((one) => !second.failedNames.includes(one))) {
    console.log(`! passed only at its second try: ${first.file}: ${name}`);
  }
  return { ...second, passed: first.passed + first.failed - second.failed };
}

/** With `isQuick` only the first journey of each file, which shows its main way. */
async function runJourneys({ words = [], isQuick = false } = {}) {
  const runFirst = async (file) => {
    const result = await runFile(file, { isQuick });
    console.log(result.failed ? `  ✗ ${result.output}` : `  ✓ ${file}: ${result.passed}\n${result.table}`.trimEnd());
    return result;
  };
  const firstRuns = await sideBySide(journeyFiles(words), atOnce, runFirst, atMost);
  const results = await sideBySide(firstRuns, Math.ceil(atOnce / 2), tryAgain);
  const sum = (name) => results.reduce((total, result) => total + result[name], 0);
  return { passed: sum('passed'), failed: sum('failed'), output: results.map(({ output }) => output).join('') };
}

module.exports = { runJourneys };

if (require.main === module) {
  const words = process.argv.slice(2);
  const unknown = words.find((word) => journeyFiles([word]).length === 0);
  if (unknown) {
    console.error(`No journey's path holds "${unknown}"`);
    process.exit(1);
  }
  runJourneys({ words }).then(({ passed, failed, output }) => {
    console.log(`${output}\n${passed} passed, ${failed} failed`);
    process.exit(failed ? 1 : 0);
  });
}
