// Writes the translation files of every market, src/translations/*.json, from the texts in src/texts/.
// A text is written once for each language; "en-SG" beside "en" words it differently for one market.
// The commands that build or test the app call this first; the written files are not kept in git.
const { mkdirSync, readdirSync, readFileSync, writeFileSync, existsSync } = require('node:fs');
const { join } = require('node:path');

const languages = ['en', 'zh_HK', 'zh_TW', 'zh_CN', 'th', 'id', 'vi'];

/** Translation file → the language of its texts and the market for which they may be worded differently. */
const files = {
  'en_HK-HK': ['en', 'HK'],
  'zh_HK-HK': ['zh_HK', 'HK'],
  'zh_CN-HK': ['zh_CN', 'HK'],
  'zh-TW': ['zh_TW', 'TW'],
  'en-SG': ['en', 'SG'],
  'en-MY': ['en', 'MY'],
  'en-PH': ['en', 'PH'],
  'th-TH': ['th', 'TH'],
  'en-TH': ['en', 'TH'],
  'id-ID': ['id', 'ID'],
  'en-ID': ['en', 'ID'],
  'vi-VN': ['vi', 'VN'],
  'en-VN': ['en', 'VN'],
};

function readTexts(folder) {
  const texts = {};
  const problems = [];
  for (const name of readdirSync(folder).filter((file) => file.endsWith('.json')).sort()) {
    for (const [key, words] of Object.entries(JSON.parse(readFileSync(join(folder, name), 'utf8')))) {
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
  for (const [file, [language, market]] of Object.entries(files)) {
    const translations = {};
    for (const key of Object.keys(texts).sort()) {
      translations[key] = texts[key][`${language}-${market}`] ?? texts[key][language];
    }
    const path = join(folder, `${file}.json`);
    const written = `${JSON.stringify(translations, null, 2)}\n`;
    // An unchanged file keeps its date, so that a running development server does not reload.
    if (!existsSync(path) || readFileSync(path, 'utf8') !== written) writeFileSync(path, written);
  }
}

module.exports = { files, readTexts, writeTranslations };
if (require.main === module) writeTranslations(join(__dirname, '..'));
