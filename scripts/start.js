// Builds the browser app and opens the shop: `npm start`. With hot reload: `npm run dev`.
const { createServer } = require('node:net');
const { install } = require('./install');
const { build, run, runPackage, stop } = require('./processes');

const withReload = process.argv.includes('--reload');
const port = Number(process.env.PORT) || 8080;

/** Checked first, because building takes a while. */
const isFree = (one) =>
  new Promise((resolve) => {
    const server = createServer().once('error', () => resolve(false));
    server.listen(one, '127.0.0.1', () => server.close(() => resolve(true)));
  });

async function main() {
  await install();
  // With hot reload the app has a port of its own, the next one.
  for (const one of withReload ? [port, port + 1] : [port])
    if (!(await isFree(one)))
      stop(`Port ${one} is taken. Choose another: PORT=${one + 1} npm ${withReload ? 'run dev' : 'start'}`);
  const backend = () => run('node', ['--import', 'tsx', 'backend/main.ts'], { env: { PORT: String(port) } });

  if (withReload) {
    // One bundle: the development server's own splitting fails on `import()` calls that run as early as the launch's.
    const env = {
      EXPO_NO_METRO_LAZY: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_PUBLIC_BACKEND_URL: `http://localhost:${port}`,
    };
    const app = runPackage('expo', ['start', '--web', '--localhost', '--port', String(port + 1)], { env });
    console.log(`The app with hot reload: http://localhost:${port + 1}`);
    const { code } = await Promise.race([app, backend()]);
    process.kill(process.pid, 'SIGTERM');
    process.exitCode = code;
    return;
  }

  console.log('Building the app …');
  const { code, output } = await build('web', { quiet: true });
  if (code !== 0) stop(`The app could not be built:\n${output}`);
  process.exit((await backend()).code);
}

main();
