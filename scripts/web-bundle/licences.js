// The licences of the packages in the browser app. Most demand to be passed on with it.
const { readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

/** Barcodes are read by an engine that is compiled from code under the Apache License, as TypeScript is. */
const apacheLicence = join(require.resolve('typescript/package.json'), '../LICENSE');
const ofEngines = { 'zxing-wasm': apacheLicence };

/** Each text once, below the packages that have it. `files` are those of the bundle, with their whole paths. */
function licencesOf(files) {
  const folders = new Set(files.flatMap((file) => /^.*node_modules\/(?:@[^/]+\/)?[^/]+/.exec(file) ?? []));
  const owners = new Map();
  for (const folder of [...folders].sort()) {
    const { name, version, license, repository } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
    const own = readdirSync(folder).filter((file) => /^(licen[cs]e|notice|copying)/i.test(file));
    const texts = [...own.map((file) => join(folder, file)), ofEngines[name] ?? []].flat();
    const text = texts.map((file) => readFileSync(file, 'utf8').trim()).join('\n\n');
    const source = repository?.url ?? repository;
    const shown = text || `Licence: ${license}. Its text is with the source: ${source}`;
    owners.set(shown, (owners.get(shown) ?? new Set()).add(`${name} ${version}`));
  }
  return Array.from(owners, ([text, names]) => `${[...names].join(', ')}\n\n${text}\n`).join('\n---\n\n');
}

module.exports = { licencesOf };
