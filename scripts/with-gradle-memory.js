const { withGradleProperties } = require('expo/config-plugins');

const name = 'org.gradle.jvmargs';

/**
 * Gives Gradle 1 GB for classes. A release build loads the tools of some 55 native packages, and may run out of the
 * 512 MB of Expo's template.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
module.exports = (config) =>
  withGradleProperties(config, (mod) => {
    const others = mod.modResults.filter((line) => line.type !== 'property' || line.key !== name);
    mod.modResults = [...others, { type: 'property', key: name, value: '-Xmx2048m -XX:MaxMetaspaceSize=1g' }];
    return mod;
  });
