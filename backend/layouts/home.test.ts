import { webForAppNameMap } from '@/features/home/layout/module-names';
import type { AppDecorateTab, HomeModuleConfig } from '@/records/home-layout';
import { createApp } from '../app';
import { editorsCode, languagesOf } from '../shop/languages';
import { markets } from '../shop/markets';
import { liveMarkets } from './discover';

const app = createApp();

/** All values by language, at any depth of the settings. */
function languageMaps(value: unknown, language: string): object[] {
  if (typeof value !== 'object' || value === null) return [];
  return language in value ? [value] : Object.values(value).flatMap((inner) => languageMaps(inner, language));
}

test.each(Object.values(markets))(
  'the home of $id uses every module, in each of its languages',
  async ({ id, express }) => {
    const languages = languagesOf(id).map(editorsCode);
    // Indonesian is "id", as is a field of every module.
    const first = languages.find((language) => language !== 'id') ?? '';
    const modules: HomeModuleConfig[] = [];
    for (const path of ['/appDecorate/home', '/appDecorate/express']) {
      const { data } = (await (await app.request(`${path}?bu=${id}`)).json()) as {
        data: AppDecorateTab[];
      };
      modules.push(...data.flatMap(({ configJson = '' }) => JSON.parse(configJson)));
    }
    const unused = Object.keys(webForAppNameMap).filter((kind) => !modules.some((module) => module.id === kind));
    expect(unused.filter((kind) => kind !== 'categoryModule')).toEqual([
      ...(express ? [] : ['expressEntryPointModule']),
      ...(liveMarkets.includes(id) ? [] : ['livestreamEntryPointModule']),
    ]);

    const maps = languageMaps(modules, first);
    expect(maps.length).toBeGreaterThan(50);
    for (const map of maps) expect(Object.keys(map).filter((key) => map[key as keyof typeof map])).toEqual(languages);
  },
);
