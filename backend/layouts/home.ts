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
  slideBanners,
} from './home-modules';
import { words } from './home-texts';
import { appLink, banner, banners } from './layout';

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
    slideBanners(call),
    recommendations('insiderRecommendation'),
    module('top10PurchaseModule', { ranking: 'purchased', category: 'skincare' }),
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
    module('top10BrowseModule', { ranking: 'browsed', category: 'makeup' }),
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
          module('expressEntryPointModule', {
            uri: banners(call, 'standard', words('toStandard'), words('toStandardLine'), 115),
          }),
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

/** Some markets greet their shoppers with a picture or a coupon over the whole screen. */
function fullScreen(call: Call): Advertisement[] {
  const type = 'FULL_SCREEN_AD';
  const [glow] = campaigns;
  if (call.market.id === 'tvysg' && glow) {
    const image = call.origin + banner(call, glow.code, glow.title, glow.line, 1100);
    return [{ type, ladingTarget: appLink(call, glow.path, glow.id), image, title: call.text(glow.title) }];
  }
  if (call.market.id !== 'tvyth') return [];
  const [title, description, buttonText] = ['gift', 'giftLine', 'giftButton'].map((name) => call.text(words(name)));
  return [{ type, ladingTarget: appLink(call, 'REMCOUP', 'WELCOME10'), title, description, buttonText }];
}

/** What lies over the home. */
export function advertisements(call: Call): Advertisement[] {
  const [title, description] = [call.text(words('skinCheck')), call.text(words('skinCheckLine'))];
  const image = `${call.origin}/medias/floating/skincare.svg?${new URLSearchParams({ title, line: description })}`;
  const floating = {
    type: 'FLOATING_POPUP_AD',
    ladingTarget: appLink(call, 'SKIN_ANALYZER'),
    image,
    title,
    description,
  };
  return [floating, ...fullScreen(call)];
}
