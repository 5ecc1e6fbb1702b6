import type { BeautyHomepageData } from '@/records/beauty-profile';
import type { Call } from '../call';
import { analysesOf } from './history';
import { routinesFor } from './routine';
import { tagging } from './tagging';

const listed = (...codes: (string | undefined)[]) => codes.flatMap((sku) => (sku ? { sku } : []));
const unused = { lastUpdated: null };

/** The page "homepage": the summary again, by service, for the card on the home. */
export function homepage(call: Call): BeautyHomepageData {
  const summary = tagging(call);
  if (!('tab' in summary) || !summary.tab)
    return { glowscan: unused, foundation: unused, tintly: unused, seasonal: unused };
  const { tab, profile, product, tintly, seasonalColor } = summary;
  const [day] = routinesFor(call, analysesOf(call)[0]?.answers.skinType ?? '');
  const steps = (['cleanse', 'tone', 'activate', 'moisturize', 'protect'] as const).map((step) => [
    step,
    { sku: `BP_${day?.[step]?.detail?.sku}` },
  ]);
  const { best, lighter, darker } = product.foundationProduct ?? {};
  const viewed = tintly?.events.flatMap(({ colors = [] }) => colors.flatMap(({ productCodes = [] }) => productCodes));
  return {
    glowscan: tab.glowscanTab ? { lastUpdated: tab.glowscanTab.lastUpdated, ...Object.fromEntries(steps) } : unused,
    foundation: tab.foundationTab
      ? {
          ...tab.foundationTab,
          profile,
          products: {
            best: listed(best?.productCode),
            lighter: listed(lighter?.productCode),
            darker: listed(darker?.productCode),
          },
        }
      : unused,
    tintly: tintly
      ? {
          lastUpdated: tintly.lastUpdated,
          recentViewProductsCount: tab.tintlyTab?.recentViewProductsCount,
          products: { viewed: listed(...new Set(viewed)) },
        }
      : unused,
    seasonal: seasonalColor
      ? {
          lastUpdated: tab.glowscanTab?.lastUpdated,
          season: seasonalColor.seasonalResult,
          products: {
            lips: listed(...seasonalColor.lips.productCodeList),
            eyes: listed(...seasonalColor.eyeCheeks.productCodeList),
          },
        }
      : unused,
  };
}
