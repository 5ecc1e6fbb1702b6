const { withAndroidManifest } = require('expo/config-plugins');

/**
 * Lets the app see on Android whether these packages take a link.
 * @type {import('expo/config-plugins').ConfigPlugin<string[]>}
 */
module.exports = (config, packages) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const visible = { package: packages.map((name) => ({ $: { 'android:name': name } })) };
    manifest.queries = [...(manifest.queries ?? []), visible];
    return mod;
  });
