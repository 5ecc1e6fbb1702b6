const { IOSConfig, withXcodeProject } = require('expo/config-plugins');

/**
 * Gives iPhones the reasons for permissions in every language: texts by name and language. As the configuration's
 * `locales` they would also stand in the browser's bundle.
 * @type {import('expo/config-plugins').ConfigPlugin<Record<string, Record<string, string>>>}
 */
module.exports = (config, reasons) => {
  /** @type {Record<string, Record<string, string>>} */
  const locales = {};
  for (const [name, texts] of Object.entries(reasons)) {
    for (const [language, text] of Object.entries(texts)) locales[language] = { ...locales[language], [name]: text };
  }
  return withXcodeProject(config, async (mod) => {
    const { projectRoot } = mod.modRequest;
    const project = mod.modResults;
    mod.modResults = await IOSConfig.Locales.setLocalesAsync({ ...config, locales }, { projectRoot, project });
    return mod;
  });
};
