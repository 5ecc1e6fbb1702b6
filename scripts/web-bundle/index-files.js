// An index file imports all that it exports, so whoever takes one thing from it would load everything behind it. But a
// module only runs when it is first used: what nobody takes may be missing. So here an import counts by its names.
//
// In Metro's code `r` runs a module and `d` holds the ids of the imports. `r(d[3]).Product` reads one name of the fourth
// import, and an index file exports it by
// `Object.defineProperty(e,"Product",{enumerable:!0,get:function(){return r(d[3]).Product}})`.

const word = '[\\w$]+';

/**
 * `uses` are the imports that the module's own code reads, as `{ position, name }`; without a name it may read all of
 * it. `passedOn` are those that it only exports, by the exported name.
 */
function readUses({ path, code }) {
  const parameters = new RegExp(`^__d\\(function\\((${word}(?:,${word}){6})\\)`).exec(code)?.[1].split(',');
  if (!parameters) throw new Error(`Metro's code of ${path} has another form than index-files.js expects`);
  const [run, ids] = [parameters[1], parameters[6]].map((parameter) => parameter.replaceAll('$', '\\$'));
  const read = `${run}\\(${ids}\\[(\\d+)\\]\\)\\.(${word})`;
  const exported = `Object\\.defineProperty\\(${word},"(${word})",{enumerable:!0,get:function\\(\\){return ${read}}}\\)`;

  const passedOn = new Map();
  const ownCode = code.replace(new RegExp(exported, 'g'), (_, as, position, name) => {
    passedOn.set(as, { position, name });
    return '';
  });
  const anyRead = new RegExp(`${read}|(?<![\\w$])${ids}\\[(\\d+)\\]`, 'g');
  const uses = [...ownCode.matchAll(anyRead)].map(([, position, name, whole]) => ({
    position: position ?? whole,
    name,
  }));
  return { uses, passedOn };
}

/**
 * Sets each module's `imports`: the modules that must be there when it runs. `importAt` has all that it imports, by
 * position. What `import()` loads is read by any name.
 */
function findImports(modules) {
  const targets = new Set(modules.flatMap(({ lazyImports }) => lazyImports));
  for (const module of modules) Object.assign(module, readUses(module));

  for (const module of modules) {
    const found = new Set();
    const followed = new Set();
    const follow = (from, { position, name }) => {
      const source = from.importAt[position];
      const use = `${source?.id} ${name}`;
      if (!source || followed.has(use)) return;
      followed.add(use);
      found.add(source);
      for (const [as, next] of source.passedOn) if (name === undefined || name === as) follow(source, next);
    };
    for (const use of module.uses) follow(module, use);
    if (targets.has(module)) for (const use of module.passedOn.values()) follow(module, use);
    module.imports = [...found];
  }
}

module.exports = { findImports };
