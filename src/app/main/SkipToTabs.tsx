/** Only a browser has a Tab key. See the twin of this file. */
export const SkipToTabs = () => null;
