// Metro keeps all of a library's file, called or not. `platform/crypto.ts` takes two ciphers and three digests out of
// libraries that have dozens, and every start needs it: the exported browser app gets it without the rest.
const { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { buildSync } = require('esbuild');

const root = join(__dirname, '../..');
const source = join(root, 'src/platform/crypto.ts');
const slim = join(root, 'dist/slim/crypto.js');

/** Gives both files. Call it before Metro starts, which only knows the files that it found then. */
function writeSlimCrypto() {
  const options = { absWorkingDir: root, bundle: true, format: 'esm', external: ['expo-crypto'], write: false };
  const [{ text }] = buildSync({ entryPoints: [source], ...options }).outputFiles;
  if (!existsSync(slim) || readFileSync(slim, 'utf8') !== text) {
    mkdirSync(dirname(slim), { recursive: true });
    // Builds run side by side: none may read half a file.
    writeFileSync(`${slim}.${process.pid}`, text);
    renameSync(`${slim}.${process.pid}`, slim);
  }
  return { source, slim };
}

module.exports = { writeSlimCrypto };
