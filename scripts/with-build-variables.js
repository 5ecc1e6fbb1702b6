const { writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withAppBuildGradle, withDangerousMod } = require('expo/config-plugins');
const { currentVariables, fileName, requireOwnKeys } = require('./build-variables');

/** What a build for shoppers cannot do without, beside its keys: the stores refuse the defaults. */
const required = {
  android: ['EXPO_PUBLIC_BACKEND_URL', 'APP_BUILD_NUMBER', 'ANDROID_APP_ID'],
  ios: ['EXPO_PUBLIC_BACKEND_URL', 'APP_BUILD_NUMBER', 'IOS_APP_ID'],
};

/**
 * Keeps the build's environment variables in the native project, where `build-variables.js` finds them.
 * @type {import('expo/config-plugins').ConfigPlugin<string>}
 */
module.exports = (config, environment) => {
  for (const platform of /** @type {const} */ (['android', 'ios'])) {
    withDangerousMod(config, [
      platform,
      (mod) => {
        const variables = { ...currentVariables(platform), APP_ENVIRONMENT: environment };
        requireOwnKeys(environment);
        const missing = required[platform].filter((name) => environment.endsWith('_prod') && !(name in variables));
        if (missing.length > 0) throw new Error(`${environment} needs ${missing.join(', ')}`);
        const file = join(mod.modRequest.platformProjectRoot, fileName);
        writeFileSync(file, `${JSON.stringify(variables, null, 2)}\n`, { mode: 0o600 });
        return mod;
      },
    ]);
  }
  // Gradle bundles again only after a change of the task's inputs, which are the project's scripts.
  return withAppBuildGradle(config, (mod) => {
    const more = `
tasks.matching { it.name ==~ /createBundle.*JsAndAssets/ }.configureEach {
    inputs.property("backend", System.getenv("EXPO_PUBLIC_BACKEND_URL") ?: "")
    inputs.files("$rootDir/${fileName}", fileTree("$rootDir/../src") { include "**/*.json"; exclude "translations/**" })
}
`;
    if (!mod.modResults.contents.includes(more)) mod.modResults.contents += more;
    return mod;
  });
};
