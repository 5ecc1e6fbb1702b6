// Starts child processes and ends them with this one: on Ctrl-C nothing is left running.
const { spawn } = require('node:child_process');
const { join } = require('node:path');

const root = join(__dirname, '..');
const running = new Set();
let ending = false;

/** Each program leads a process group, so that its own children end with it. */
function end(child, signal) {
  try {
    process.kill(-child.pid, signal);
  } catch {
    // It has already ended.
  }
}

function endAll(code) {
  if (ending) return;
  ending = true;
  for (const child of running) end(child, 'SIGTERM');
  const leave = () => process.exit(code);
  const check = setInterval(() => running.size === 0 && leave(), 20);
  setTimeout(() => {
    clearInterval(check);
    for (const child of running) end(child, 'SIGKILL');
    leave();
  }, 3000);
}

// As a shell reports them: a run that was ended from outside has not succeeded.
process.on('SIGINT', () => endAll(130));
process.on('SIGTERM', () => endAll(143));

/** Prints what is wrong and exits. */
function stop(message) {
  console.error(`\n${message}`);
  process.exit(1);
}

/**
 * Runs a program in the project's folder. With `quiet` its output is captured instead of shown. Resolves with the exit
 * code and the output, but never after Ctrl-C.
 */
function run(program, values, { env = {}, quiet = false } = {}) {
  return new Promise((resolve) => {
    const child = spawn(program, values, {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: quiet ? ['ignore', 'pipe', 'pipe'] : ['ignore', 'inherit', 'inherit'],
      detached: true,
    });
    running.add(child);
    let output = '';
    for (const stream of quiet ? [child.stdout, child.stderr] : []) {
      stream.setEncoding('utf8').on('data', (text) => {
        output += text;
      });
    }
    const done = (code) => {
      running.delete(child);
      if (!ending) resolve({ code, output });
    };
    child.on('error', (error) => {
      output += error.message;
      done(1);
    });
    child.on('close', (code) => done(code ?? 1));
  });
}

/** Runs a program from node_modules. */
const runPackage = (name, values, options) => run(join(root, 'node_modules/.bin', name), values, options);

/** Builds the app for `web`, `android` or `ios` into dist/. Needs no connection. */
function build(platform, options) {
  const env = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...options?.env };
  return runPackage('expo', ['export', '-p', platform, '--output-dir', `dist/${platform}`], { ...options, env });
}

module.exports = { build, root, run, runPackage, stop };
