// Builds the browser app and opens the shop: `npm start`. With hot reload: `npm run dev`.
const { watch } = require('node:fs');
const { createServer } = require('node:net');
const { join } = require('node:path');
const { install } = require('./install');
const { build, root, run, runPackage, stop } = require('./processes');
const { writeTranslations } = require('./texts');

const withReload = process.argv.includes('--reload');
const port = Number(process.env.PORT) || 8080;

/** Checked first, because building takes a while. */
const isFree = (one) =>
  new Promise((resolve) => {
    const server = createServer().once('error', () => resolve(false));
    server.listen(one, '127.0.0.1', () => server.close(() => resolve(true)));
  });

/** The app reads the written translations, and reloads after a change of theirs. */
function followTexts() {
  let timer;
  watch(join(root, 'src/texts'), () => {
    clearTimeout(timer);
    // Editors save a file in several steps.
    timer = setTimeout(() => {
      try {
        writeTranslations(root);
      } catch (error) {
        console.error(error.message);
      }
    }, 100);
  });
}

/** The app, its texts and the stand-in all follow changes. */
async function develop() {
  const appUrl = `http://localhost:${port + 1}`;
  // One bundle: the development server's own splitting fails on `import()` calls that run as early as the launch's.
  const env = {
    EXPO_NO_METRO_LAZY: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_PUBLIC_BACKEND_URL: `http://localhost:${port}`,
  };
  followTexts();
  const { code } = await Promise.race([
    runPackage('expo', ['start', '--web', '--localhost', '--port', String(port + 1)], { env }),
    runPackage('tsx', ['watch', '--clear-screen=false', 'backend/main.ts'], {
      env: { PORT: String(port), APP_URL: appUrl },
    }),
  ]);
  process.kill(process.pid, 'SIGTERM');
  process.exitCode = code;
}

async function main() {
  await install();
  // With hot reload the app has a port of its own, the next one.
  for (const one of withReload ? [port, port + 1] : [port])
    if (!(await isFree(one)))
      stop(`Port ${one} is taken. Choose another: PORT=${one + 1} npm ${withReload ? 'run dev' : 'start'}`);
  if (withReload) return develop();

  console.log('Building the app …');
  const { code, output } = await build('web', { quiet: true });
  if (code !== 0) stop(`The app could not be built:\n${output}`);
  const backend = await run('node', ['--import', 'tsx', 'backend/main.ts'], { env: { PORT: String(port) } });
  process.exit(backend.code);
}

main();
