// Splits a language's texts in two: those that the start and the home may show, and the later ones, which load with the
// first screen that needs one of them. Without this, every feature's texts would load before the first price shows.

const { readFileSync } = require('node:fs');
const { reach } = require('./group-modules');

const isLanguage = ({ path }) => /src.translations.[\w-]+\.json$/.test(path);
const isOfHome = ({ path }) => /src.features.(home|content)\W/.test(path);
const textsOf = ({ path }) => JSON.parse(readFileSync(path, 'utf8'));
const define = (id, texts) =>
  `__d(function(g,r,i,a,m){m.exports=JSON.parse(${JSON.stringify(JSON.stringify(texts))})},${id},[]);`;

/**
 * Returns a test for whether code may use a key: it contains the key, or its beginning before a placeholder, as in
 * `order_status_${code}`.
 */
function mentionsOf(modules) {
  const code = modules.map((module) => module.code).join('\n');
  const words = new Set(code.match(/\w+/g));
  const heads = [...new Set(code.match(/\w+_\w*(?=\$\{)/g))];
  return (key) => words.has(key) || heads.some((head) => key.startsWith(head));
}

/**
 * Moves the later texts out of the languages' modules into new ones. Returns those, each one's id by its language's,
 * and the ids of the `import()` targets that show any of them.
 */
function splitTexts(modules, entries) {
  const languages = modules.filter(isLanguage);
  if (languages.length === 0) throw new Error('The bundle holds no texts');
  const targets = [...new Set(modules.flatMap((module) => module.lazyImports))].filter((one) => !isLanguage(one));
  const early = new Set([...entries, ...targets.filter(isOfHome)].flatMap((one) => [...reach(one, new Set())]));
  const isEarly = mentionsOf([...early]);
  const isLater = mentionsOf(modules.filter((module) => !early.has(module) && !isLanguage(module)));
  // A key that no code mentions is composed at run time or sent by a backend, possibly at any time: it stays with the
  // start.
  const laterKeys = new Set(Object.keys(textsOf(languages[0])).filter((key) => isLater(key) && !isEarly(key)));

  const firstId = Math.max(...modules.map(({ id }) => id)) + 1;
  const added = languages.map((language, index) => {
    const texts = Object.entries(textsOf(language));
    const part = (id, isWanted) => {
      const code = define(id, Object.fromEntries(texts.filter(([key]) => laterKeys.has(key) === isWanted)));
      return { id, code, size: code.length };
    };
    Object.assign(language, part(language.id, false));
    return { ...language, ...part(firstId + index, true), name: `${language.name}-later` };
  });
  return {
    added,
    laterTexts: Object.fromEntries(languages.map(({ id }, index) => [id, added[index].id])),
    showLaterTexts: targets
      .filter((one) => [...laterKeys].some(mentionsOf([...reach(one, early)])))
      .map(({ id }) => id),
  };
}

module.exports = { splitTexts };
