const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod, withXcodeProject } = require('expo/config-plugins');
const keys = require('../../src/config/app-icon-keys.json');

const [everyday, ...others] = keys;

/**
 * Android's launcher shows one entry for each enabled alias of the main activity that has this filter. The activity
 * itself loses it and is never disabled, so it goes on taking links whatever the icon is.
 */
function useAliases(manifest) {
  const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifest);
  const isLauncher = (filter) =>
    filter.category?.some(({ $ }) => $['android:name'] === 'android.intent.category.LAUNCHER');
  activity['intent-filter'] = activity['intent-filter']?.filter((filter) => !isLauncher(filter));
  AndroidConfig.Manifest.getMainApplicationOrThrow(manifest)['activity-alias'] = keys.map((key) => ({
    $: {
      'android:name': `.MainActivity${key}`,
      'android:targetActivity': '.MainActivity',
      'android:exported': 'true',
      'android:enabled': String(key === everyday),
      // The everyday icon is the app's own.
      ...(key === everyday ? {} : { 'android:icon': `@mipmap/${key.toLowerCase()}` }),
    },
    'intent-filter': [
      {
        action: [{ $: { 'android:name': 'android.intent.action.MAIN' } }],
        category: [{ $: { 'android:name': 'android.intent.category.LAUNCHER' } }],
      },
    ],
  }));
}

function writeAndroidIcons(resources) {
  const { draw, backgroundOf } = require('./drawing');
  const write = (folder, name, content) => {
    mkdirSync(join(resources, folder), { recursive: true });
    writeFileSync(join(resources, folder, name), content);
  };
  const schema = 'xmlns:android="http://schemas.android.com/apk/res/android"';
  for (const key of others) {
    const name = key.toLowerCase();
    write('mipmap-xxxhdpi', `${name}_drawing.png`, draw(key, { size: 432, margin: 18, hasGround: false }));
    const ground = `<color android:color="${backgroundOf(key)}"/>`;
    const drawing = `android:drawable="@mipmap/${name}_drawing"`;
    const layers = `<background>${ground}</background><foreground ${drawing}/><monochrome ${drawing}/>`;
    write('mipmap-anydpi-v26', `${name}.xml`, `<adaptive-icon ${schema}>${layers}</adaptive-icon>\n`);
    // Android 7
    const list = `<layer-list ${schema}><item>${ground}</item><item ${drawing}/></layer-list>\n`;
    write('mipmap-anydpi', `${name}.xml`, list);
  }
}

function writeAppleIcons(catalogue) {
  const { draw } = require('./drawing');
  const info = { author: 'expo', version: 1 };
  const images = [{ filename: 'icon.png', idiom: 'universal', platform: 'ios', size: '1024x1024' }];
  for (const key of others) {
    const folder = join(catalogue, `${key}.appiconset`);
    mkdirSync(folder, { recursive: true });
    writeFileSync(join(folder, 'icon.png'), draw(key, { size: 1024 }));
    writeFileSync(join(folder, 'Contents.json'), JSON.stringify({ images, info }, null, 2));
  }
}

/**
 * Adds the icons that `src/platform/launcher-icon.ts` can switch to. They take the place of the plugin that
 * expo-alternate-app-icons brings: that one lets the package disable the main activity, which closes the app and cuts
 * off its links.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
module.exports = (config) => {
  withAndroidManifest(config, (mod) => {
    useAliases(mod.modResults);
    return mod;
  });
  withDangerousMod(config, [
    'android',
    (mod) => {
      writeAndroidIcons(join(mod.modRequest.platformProjectRoot, 'app/src/main/res'));
      return mod;
    },
  ]);
  withDangerousMod(config, [
    'ios',
    (mod) => {
      const { platformProjectRoot, projectName = '' } = mod.modRequest;
      writeAppleIcons(join(platformProjectRoot, projectName, 'Images.xcassets'));
      return mod;
    },
  ]);
  return withXcodeProject(config, (mod) => {
    mod.modResults.updateBuildProperty('ASSETCATALOG_COMPILER_ALTERNATE_APPICON_NAMES', `"${others.join(' ')}"`);
    return mod;
  });
};
