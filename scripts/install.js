// Installs what package.json asks for into node_modules. Uses nothing but Node.js: it runs before any package is there.
const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { run, stop } = require('./processes');

const root = join(__dirname, '..');
const readJson = (...path) => JSON.parse(readFileSync(join(root, ...path), 'utf8'));

function isInstalled([name, version]) {
  try {
    return readJson('node_modules', name, 'package.json').version === version;
  } catch {
    return false;
  }
}

async function install() {
  const { engines, dependencies, devDependencies } = readJson('package.json');
  const needed = engines.node.match(/\d+/g).map(Number);
  const present = process.versions.node.split('.').map(Number);
  const different = needed.findIndex((part, index) => part !== present[index]);
  if (different >= 0 && present[different] < needed[different]) {
    stop(`This needs Node.js ${needed.join('.')} or newer; you have ${process.versions.node}.`);
  }
  const packages = Object.entries({ ...dependencies, ...devDependencies });
  // npm writes this file last, so without it an installation was interrupted.
  if (existsSync(join(root, 'node_modules/.package-lock.json')) && packages.every(isInstalled)) return;
  console.log('Installing packages …');
  const { code } = await run('npm', ['ci', '--loglevel=error']);
  if (code !== 0)
    stop('The packages could not be installed: see the lines above. Is there a connection to the registry?');
}

module.exports = { install };
