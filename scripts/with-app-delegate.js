const { withAppDelegate } = require('expo/config-plugins');

const start = '    reactNativeFactory = factory\n';
const more = `
    // What the app has stored belongs to this phone: it also holds the member's tokens.
    var documents = URL.documentsDirectory
    var values = URLResourceValues()
    values.isExcludedFromBackup = true
    try? documents.setResourceValues(values)

    // The app's code starts with its window. Near a store the phone wakes the app without one.
    if launchOptions?[.location] != nil {
      factory.rootViewFactory.initializeReactHost(
        launchOptions: nil,
        bundleConfiguration: factory.bundleConfiguration,
        devMenuConfiguration: factory.devMenuConfiguration ?? RCTDevMenuConfiguration()
      )
    }
`;

/**
 * What the app adds to the start of iPhones' app delegate.
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
module.exports = (config) =>
  withAppDelegate(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(more)) return mod;
    if (!contents.includes(start)) throw new Error(`AppDelegate has no line "${start.trim()}"`);
    mod.modResults.contents = contents.replace(start, start + more);
    return mod;
  });
