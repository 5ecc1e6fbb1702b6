// Metro bundles a whole library file, used or not. `platform/crypto.ts` needs two ciphers and three digests from
// libraries with dozens, and every start needs them: the exported browser app gets them without the rest.
const { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { buildSync } = require('esbuild');

const root = join(__dirname, '../..');
const source = join(root, 'src/platform/crypto.ts');
const slim = join(root, 'dist/slim/crypto.js');

/**
 * Returns the paths of both files, and of all that the slim one is made of. Call it before Metro starts, which only knows
 * the files that it found then.
 */
function writeSlimCrypto() {
  const options = {
    absWorkingDir: root,
    bundle: true,
    format: 'esm',
    external: ['expo-crypto'],
    write: false,
    metafile: true,
  };
  const { outputFiles, metafile } = buildSync({ entryPoints: [source], ...options });
  const [{ text }] = outputFiles;
  if (!existsSync(slim) || readFileSync(slim, 'utf8') !== text) {
    mkdirSync(dirname(slim), { recursive: true });
    // Builds may run at the same time: none may read a half-written file.
    writeFileSync(`${slim}.${process.pid}`, text);
    renameSync(`${slim}.${process.pid}`, slim);
  }
  return { source, slim, inputs: Object.keys(metafile.inputs).map((path) => join(root, path)) };
}

module.exports = { writeSlimCrypto };
