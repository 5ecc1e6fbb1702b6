import type { GlowscanProductEntry } from '@/records/skin-analysis';
import type { Call } from '../call';
import { latestResultOf, shadesIn } from '../foundation/results';
import { products } from '../shop/products';
import { shadesOf } from '../shop/shades';
import { shownName, storesOf } from '../shop/stores';
import { analysesOf, dayOf, historyEntry } from './history';
import { routinesFor } from './routine';
import { tintlyResult } from './tintly';
import { weather } from './weather';

/** Mei has used every beauty service; everybody else none. */
export const hasEveryResult = ({ member }: Call) => member?.email === 'mei@example.com';

const withShades = (shades: string) => products.filter(({ kind }) => kind.shades === shades);
const codesOf = (shades: string) =>
  withShades(shades)
    .slice(0, 3)
    .map(({ code }) => code);

export const seasonalColor = (call: Call) => ({
  seasonalResult: 'BLISSFUL_SPRING',
  storeName: storesOf(call.market.id).map((store) => shownName(store, call.language))[0],
  lips: { productCodeList: codesOf('lips') },
  eyeCheeks: { productCodeList: codesOf('blush') },
});

const routineProduct = ({ detail }: GlowscanProductEntry = {}) =>
  detail && { productCode: `BP_${detail.sku}`, name: detail.name, image: detail.packshotImageUrl };

/** The latest analysis in the member's summary. */
function skinFacts(call: Call) {
  const [analysis] = analysesOf(call);
  if (!analysis) return undefined;
  const { overallScore, lastUpdated } = historyEntry(analysis);
  const { skinType, skinSensitive } = analysis.answers;
  const [day] = routinesFor(call, skinType);
  const glowscanRoutine = {
    cleanse: routineProduct(day?.cleanse),
    toner: routineProduct(day?.tone),
    cream: routineProduct(day?.moisturize),
    lastUpdated,
  };
  return {
    glowscanTab: { overallScore, lastUpdated },
    answer: { glowscanAnswer: { skinType, skinSensitive } },
    routine: { glowscanRoutine },
    analytic: { glowscanAnalytic: historyEntry(analysis) },
  };
}

/** The tone of the best foundation shade, and its position from fair to deep. */
function toneOf(skinTone: string | undefined) {
  const at = shadesOf('skin').findIndex(({ hex }) => hex === skinTone);
  return at < 0 ? {} : { skinTone, level: String(at + 1) };
}

/** The page "tagging": a member's summary. Guests only get the weather. */
export function tagging(call: Call) {
  if (!call.member) return { weather: weather(call), isGlowscan: false, isFoundation: false };
  const { glowscanTab = null, ...skin } = skinFacts(call) ?? {};
  const isWhole = hasEveryResult(call);
  const foundation = latestResultOf(call);
  const shades = foundation && shadesIn(call, foundation);
  const tintly = tintlyResult(call, isWhole);
  return {
    weather: weather(call),
    isGlowscan: !!glowscanTab,
    isFoundation: !!foundation,
    ...skin,
    profile: toneOf(shades?.best?.colorCode),
    product: { foundationProduct: shades ?? null },
    tintly,
    seasonalColor: isWhole ? seasonalColor(call) : null,
    tab: {
      glowscanTab,
      foundationTab: foundation ? { lastUpdated: dayOf(foundation.date) } : null,
      tintlyTab: tintly && {
        recentViewProductsCount: tintly.events.flatMap(({ colors }) => colors).length,
        event: 'try_on',
      },
    },
  };
}
