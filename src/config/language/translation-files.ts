export type Texts = Record<string, string>;

/** The generated translation files by name. Browsers fetch one on demand; phones bundle them all. */
export const translationFiles = {
  'en_HK-HK': () => import('../../translations/en_HK-HK.json'),
  'zh_HK-HK': () => import('../../translations/zh_HK-HK.json'),
  'zh_CN-HK': () => import('../../translations/zh_CN-HK.json'),
  'zh-TW': () => import('../../translations/zh-TW.json'),
  'en-SG': () => import('../../translations/en-SG.json'),
  'en-MY': () => import('../../translations/en-MY.json'),
  'en-PH': () => import('../../translations/en-PH.json'),
  'th-TH': () => import('../../translations/th-TH.json'),
  'en-TH': () => import('../../translations/en-TH.json'),
  'id-ID': () => import('../../translations/id-ID.json'),
  'en-ID': () => import('../../translations/en-ID.json'),
  'vi-VN': () => import('../../translations/vi-VN.json'),
  'en-VN': () => import('../../translations/en-VN.json'),
} satisfies Record<string, () => Promise<{ default: Texts }>>;
