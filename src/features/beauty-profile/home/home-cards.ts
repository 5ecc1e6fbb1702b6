import type { BeautyHomepageData, BeautyHomepageEntry } from '@/records/beauty-profile';
import type { LanguageMap } from '@/records/home-layout';
import { CmsLangHelper } from '@/rules/content/cms-lang-helper';
import { say } from '../page/catalogue';

const textFields = [
  'briefIconUri',
  'briefBackgroundUri',
  'briefTitle',
  'briefBtnText',
  'summaryTitle',
  'summaryTitleIconUri',
  'summaryIconUri',
  'summaryBackgroundUri',
  'summaryDescription',
] as const;
type TextField = (typeof textFields)[number];

/** The home layout's entry for one beauty service. */
export interface ServiceConfig extends Partial<Record<TextField | 'uri' | 'btnText', LanguageMap>> {
  id?: string;
  /** The routine steps whose products the skin analysis shows. */
  glowscanStep?: string[];
}

interface Service {
  /** Its name in the layout. */
  id: string;
  color: string;
  briefTitleColor?: string;
  result?: (entry: BeautyHomepageEntry) => string;
}

export type ServiceKey = keyof BeautyHomepageData;

const services: Record<ServiceKey, Service> = {
  tintly: {
    id: 'tintly',
    color: 'red',
    result: (entry) => `${entry.recentViewProductsCount ?? 0} ${say('BP_HOMEPAGE_PRODUCTS_TEXT')}`,
  },
  foundation: {
    id: 'foundationFinder',
    color: 'rgba(231, 185, 148, 1)',
    briefTitleColor: 'white',
    result: ({ profile }) => say(`BP_SKIN_LEVEL_${profile?.level}`, '- -'),
  },
  seasonal: {
    id: 'myHueroom',
    color: 'rgba(233, 238, 243, 1)',
    result: ({ season }) => say(`BP.HUEROOM_YOUR_SEASONAL_${season}`),
  },
  glowscan: { id: 'glowscanLab', color: 'rgba(42, 127, 164, 1)', briefTitleColor: 'white' },
};

export interface BeautyProfileHomeCard extends Record<TextField, string> {
  key: ServiceKey;
  data: BeautyHomepageEntry;
  glowscanStep: string[] | undefined;
  /** Set once the shopper has used the service. */
  lastUpdated: string | null | undefined;
  color: string;
  briefTitleColor: string;
  summaryDescription2: string;
}

export const textIn = (text: LanguageMap | undefined, lang: string | undefined): string =>
  CmsLangHelper.getStringBylang(text, lang) ?? '';

const isService = (key: string): key is ServiceKey => Object.hasOwn(services, key);

/** One card for each service that is in both the answer and the layout, in the order of the answer. */
export function getHomepageBeautyProfileData(
  data: BeautyHomepageData,
  itemList: readonly ServiceConfig[],
  lang: string | undefined,
): BeautyProfileHomeCard[] {
  return Object.keys(data)
    .filter(isService)
    .flatMap((key) => {
      const { id, color, briefTitleColor = '', result } = services[key];
      const config = itemList.find((item) => item.id === id);
      if (!config) return [];
      const entry = data[key] ?? {};
      const texts = Object.fromEntries(textFields.map((field) => [field, textIn(config[field], lang)]));
      return {
        ...(texts as Record<TextField, string>),
        key,
        data: entry,
        glowscanStep: config.glowscanStep,
        lastUpdated: entry.lastUpdated,
        color,
        briefTitleColor,
        summaryDescription2: (entry.lastUpdated && result?.(entry)) || '',
      };
    });
}
