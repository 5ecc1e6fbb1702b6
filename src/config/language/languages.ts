import type { MarketCode, MarketId } from '../markets';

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

/** One language of one market, and its names in all systems. */
export interface Language {
  market: MarketCode;
  /** Name of the translation file. */
  file: keyof typeof translationFiles;
  /** The name in the market's configuration, at the commerce backend and in its content. */
  isocode: string;
  /** The code without a market. */
  plain: 'en' | 'zh_HK' | 'zh_CN' | 'zh_TW' | 'th' | 'id' | 'vi';
  /** Every form in which the store may hold the language; the first one is canonical. */
  codes: readonly [string, ...string[]];
}

/** The files of languages whose code names no country. Another market that speaks one names its country: "id_BN". */
const withoutCountry = ['th-TH', 'id-ID', 'vi-VN'];

const own = (market: MarketCode, code: Language['file'] & `${'en' | 'th' | 'id' | 'vi'}-${string}`): Language => {
  const [language, country] = code.split('-') as ['en' | 'th' | 'id' | 'vi', string];
  const tag = `${language}_${country}`;
  const isocode = withoutCountry.includes(code) ? language : tag;
  return {
    market,
    file: code,
    isocode,
    plain: language,
    codes: [code, tag, `${tag}-${country}`, `${code}-${country}`],
  };
};

/** A market's first language is its default. */
const spoken: Record<MarketCode, readonly [Language, ...Language[]]> = {
  hk: [
    {
      market: 'hk',
      file: 'en_HK-HK',
      isocode: 'en_HK',
      plain: 'en',
      codes: ['en-HK', 'en_HK', 'en_HK-HK', 'en-HK-HK', 'en_GB', 'en_GB-HK', 'en-GB-HK'],
    },
    {
      market: 'hk',
      file: 'zh_HK-HK',
      isocode: 'zh_HK',
      plain: 'zh_HK',
      codes: ['zh-HK', 'zh_HK', 'zh_HK-HK', 'zh-HK-HK', 'zh_Hant-HK', 'zh-Hant-HK'],
    },
    {
      market: 'hk',
      file: 'zh_CN-HK',
      isocode: 'zh_CN',
      plain: 'zh_CN',
      codes: ['cn-HK', 'zh_CN', 'zh-CN', 'zh_CN-HK', 'zh-CN-HK', 'zh_Hans', 'zh_Hans-HK', 'zh-Hans-HK'],
    },
  ],
  tw: [
    {
      market: 'tw',
      file: 'zh-TW',
      isocode: 'zh_TW',
      plain: 'zh_TW',
      codes: ['zh-TW', 'zh_TW', 'zh_TW-TW', 'zh-TW-TW', 'zh_Hant-TW', 'zh-Hant-TW'],
    },
  ],
  sg: [own('sg', 'en-SG')],
  my: [own('my', 'en-MY')],
  ph: [own('ph', 'en-PH')],
  th: [own('th', 'th-TH'), own('th', 'en-TH')],
  id: [own('id', 'id-ID'), own('id', 'en-ID')],
  vn: [own('vn', 'vi-VN'), own('vn', 'en-VN')],
};

/** What the languages call themselves. */
export const languageNames: Record<Language['plain'], string> = {
  en: 'English',
  zh_HK: '繁體中文',
  zh_TW: '繁體中文',
  zh_CN: '简体中文',
  th: 'ภาษาไทย',
  id: 'Bahasa Indonesia',
  vi: 'Tiếng Việt',
};

export const allLanguages: readonly Language[] = Object.values(spoken).flat();

/** The language that a code names, within one market when it is given. */
export function findLanguage(code: string, market?: MarketCode): Language | undefined {
  return allLanguages.find((language) => (!market || language.market === market) && language.codes.includes(code));
}

/** The live-stream service speaks Taiwan's Chinese, Indonesian and English. */
export function liveStreamLanguage(code: string): 'tw' | 'id' | 'en' {
  const plain = findLanguage(code)?.plain;
  if (plain === 'zh_TW') return 'tw';
  return plain === 'id' ? 'id' : 'en';
}

export const defaultLanguage = (market: MarketCode): Language => spoken[market][0];

/** The first of the device's languages (as tags, such as "zh-Hant-HK") that the market speaks. */
export function matchLanguage(tags: readonly string[], market?: MarketCode): Language | undefined {
  const offered = allLanguages.filter((language) => !market || language.market === market);
  for (const tag of tags) {
    const [language = '', ...rest] = tag.split(/[-_]/);
    const same = offered.filter((offer) => offer.plain.split('_')[0] === language);
    // The script says more than the region: "zh-Hant-CN" is written in traditional characters.
    const simplified = !rest.includes('Hant') && rest.some((part) => ['Hans', 'CN', 'SG'].includes(part));
    const found = same.find((offer) => (offer.plain === 'zh_CN') === simplified) ?? same[0];
    if (found) return found;
  }
  return undefined;
}

/** The field that holds each system's code of the language. */
const names = {
  mcms: ({ isocode }: Language) => isocode,
  hybris: ({ isocode }: Language) => isocode,
  system: ({ isocode }: Language) => isocode,
  ooc: ({ plain, market }: Language) =>
    plain === 'en' || plain.includes('_') ? plain.toLowerCase() : `${plain}_${market}`,
  foundation: ({ plain }: Language) => plain,
  goGreen: ({ plain }: Language) => plain,
  queueIT: ({ plain, market }: Language) =>
    plain === 'en' ? 'en-GB' : plain.includes('_') ? plain.replace('_', '-') : `${plain}-${market.toUpperCase()}`,
};

export type LanguageSystem = keyof typeof names;
type Codes = Partial<Record<string, string>>;

/** Market id → system → language code → the code that this system expects. */
export const languages: Partial<Record<string, Record<LanguageSystem, Codes>>> = {};

for (const language of allLanguages) {
  const marketId: MarketId = `tvy${language.market}`;
  const table = languages[marketId] ?? {
    mcms: {},
    hybris: {},
    system: {},
    ooc: {},
    foundation: {},
    goGreen: {},
    queueIT: {},
  };
  languages[marketId] = table;
  for (const system of Object.keys(names) as LanguageSystem[]) {
    for (const code of language.codes) table[system][code] = names[system](language);
  }
}
