// Writes the translation files of every market, src/translations/*.json, from the texts in src/texts/.
// A text is written once for each language; "en-SG" beside "en" words it differently for one market.
// The commands that build or test the app call this first; the written files are not kept in git.
//   node scripts/texts.js                       writes them
//   node scripts/texts.js add bag < new.json    puts new texts into src/texts/bag.json first
const { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const languages = ['en', 'zh_HK', 'zh_TW', 'zh_CN', 'th', 'id', 'vi'];

/**
 * Translation file → the language of its texts and the market for which they may be worded differently. The files are
 * listed in languages.ts: "zh_HK-HK" has Hong Kong's Chinese, "zh-TW" Taiwan's, "en-SG" Singapore's English.
 */
function translationFiles(root) {
  const source = readFileSync(join(root, 'src/config/language/languages.ts'), 'utf8');
  const names = [...source.matchAll(/import\('.*\/translations\/(.+)\.json'\)/g)].map(([, name]) => name);
  return names.map((name) => {
    const [tag, market] = name.split('-');
    const language = [`${tag}_${market}`, tag, tag.split('_')[0]].find((one) => languages.includes(one));
    if (!language) throw new Error(`No text has words for ${name}: add its language to scripts/texts.js and src/texts`);
    return { name, language, market };
  });
}

function readTexts(folder) {
  const texts = {};
  const problems = [];
  const read = (name) => {
    try {
      return JSON.parse(readFileSync(join(folder, name), 'utf8'));
    } catch (error) {
      problems.push(`${name}: ${error.message}`);
      return {};
    }
  };
  for (const name of readdirSync(folder)
    .filter((file) => file.endsWith('.json'))
    .sort()) {
    for (const [key, words] of Object.entries(read(name))) {
      if (texts[key]) problems.push(`${name}: "${key}" stands in another file too`);
      for (const language of languages) {
        if (typeof words[language] !== 'string') problems.push(`${name}: "${key}" has no text for ${language}`);
      }
      texts[key] = words;
    }
  }
  return { texts, problems };
}

function writeTranslations(root) {
  const { texts, problems } = readTexts(join(root, 'src/texts'));
  if (problems.length) throw new Error(`The texts in src/texts are not complete:\n${problems.join('\n')}`);
  const folder = join(root, 'src/translations');
  mkdirSync(folder, { recursive: true });
  for (const { name, language, market } of translationFiles(root)) {
    const translations = {};
    for (const key of Object.keys(texts).sort()) {
      translations[key] = texts[key][`${language}-${market}`] ?? texts[key][language];
    }
    const path = join(folder, `${name}.json`);
    const written = `${JSON.stringify(translations, null, 2)}\n`;
    // An unchanged file is not written, so that a running development server does not reload.
    if (!existsSync(path) || readFileSync(path, 'utf8') !== written) writeFileSync(path, written);
  }
}

/** Adds texts to an area's file, or replaces them. Nothing is written when a language is missing. */
function addTexts(root, area, added) {
  if (!/^[a-z0-9-]+$/.test(area ?? '')) throw new Error('Name the area: node scripts/texts.js add bag < new.json');
  const path = join(root, 'src/texts', `${area}.json`);
  const before = existsSync(path) ? readFileSync(path, 'utf8') : undefined;
  writeFileSync(path, `${JSON.stringify({ ...JSON.parse(before ?? '{}'), ...added }, null, 2)}\n`);
  try {
    writeTranslations(root);
  } catch (error) {
    if (before === undefined) rmSync(path);
    else writeFileSync(path, before);
    throw error;
  }
}

module.exports = { languages, readTexts, writeTranslations };

if (require.main === module) {
  const root = join(__dirname, '..');
  const [command, area] = process.argv.slice(2);
  try {
    if (command === 'add') addTexts(root, area, JSON.parse(readFileSync(0, 'utf8')));
    else writeTranslations(root);
  } catch (error) {
    console.error(error.message);
    process.exitCode = 1;
  }
}
