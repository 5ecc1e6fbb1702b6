import type { Advertisement } from '@/records/advertisement';
import type { AppDecorateTab, HomeModuleConfig } from '@/records/home-layout';
import type { Call } from '../call';
import type { Text } from '../shop/languages';
import { type Campaign, campaigns } from './campaigns';
import {
  announcements,
  categoryTiles,
  commerceBanners,
  flashSales,
  lovedBrands,
  mainBanners,
  makeupBrands,
  module,
  offersGrid,
  productList,
  productStrip,
  quickLinks,
  recommendations,
} from './home-modules';
import { words } from './home-texts';
import { appLink } from './layout';

const tab = (
  call: Call,
  templetName: string,
  title: Text,
  decorateBgColor: string,
  modules: HomeModuleConfig[],
): AppDecorateTab => ({
  templetName,
  tabName: call.text(title),
  decorateBgColor,
  tabBgColor: '#FFFFFF',
  tabTextColor: '#1B1464',
  selectedTabTextColor: '#1B1464',
  configJson: JSON.stringify(modules),
});

const campaign = (...codes: string[]) => campaigns.filter(({ code }) => codes.includes(code));

/** The home page: a tab for everything, and others for what shoppers come for. */
export const homeLayout = (call: Call): AppDecorateTab[] => [
  tab(call, 'home', words('forYou'), '#35CCC0', [
    mainBanners(call),
    quickLinks(call),
    announcements(call),
    flashSales(call),
    productStrip(call),
    offersGrid(call, '1left2right'),
    categoryTiles(call),
    recommendations('insiderRecommendation'),
    module('top10PurchaseModule'),
    lovedBrands(call),
    module('livestreamEntryPointModule'),
    module('inspiredByYourBrowsingModule'),
    productList(call),
  ]),
  tab(call, 'beauty', words('beauty'), '#FFB8D0', [
    mainBanners(call, campaign('lips', 'glow')),
    module('beautyProfileModule'),
    productStrip(call, 'makeup'),
    makeupBrands(call),
    module('top10BrowseModule'),
    productList(call, 'skincare'),
  ]),
  tab(call, 'health', words('health'), '#BFE8F7', [
    mainBanners(call, campaign('wellness')),
    announcements(call),
    productStrip(call, 'vitamins'),
    productList(call, 'health'),
  ]),
  tab(call, 'baby', words('baby'), '#FFE3A3', [
    mainBanners(call, campaign('family')),
    productStrip(call, 'baby'),
    productList(call, 'baby'),
  ]),
  tab(call, 'offers', words('offers'), '#FFCB3D', [
    commerceBanners(),
    flashSales(call),
    offersGrid(call, '1rowList', 110),
    productList(call),
  ]),
];

/** What shoppers need within hours. */
const urgent: Campaign[] = [
  { code: 'express', path: 'C', id: 'personal', title: words('express'), line: words('expressLine') },
  { code: 'notwell', path: 'C', id: 'health', title: words('notWell'), line: words('notWellLine') },
  { code: 'tonight', path: 'C', id: 'makeup', title: words('tonight'), line: words('tonightLine') },
];

/** The home page of the quick delivery, in the markets that have one. */
export const expressLayout = (call: Call): AppDecorateTab[] =>
  call.market.express
    ? [
        tab(call, 'express', words('forYou'), '#BFE8F7', [
          module('expressEntryPointModule'),
          mainBanners(call, urgent),
          module('categoryModule'),
          productStrip(call),
          productList(call),
        ]),
        tab(call, 'express-health', words('health'), '#BFE8F7', [
          productStrip(call, 'health'),
          productList(call, 'health'),
        ]),
        tab(call, 'express-beauty', words('beauty'), '#FFB8D0', [
          productStrip(call, 'makeup'),
          productList(call, 'makeup'),
        ]),
      ]
    : [];

/** What floats over the home. */
export function advertisements(call: Call): Advertisement[] {
  const [title, description] = [call.text(words('skinCheck')), call.text(words('skinCheckLine'))];
  const image = `${call.origin}/medias/floating/skincare.svg?${new URLSearchParams({ title, line: description })}`;
  return [{ type: 'FLOATING_POPUP_AD', ladingTarget: appLink(call, 'SKIN_ANALYZER'), image, title, description }];
}
