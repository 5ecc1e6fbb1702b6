import type { GlowscanProductEntry } from '@/records/skin-analysis';
import type { Call } from '../call';
import { latestResultOf, shadesIn } from '../foundation/results';
import type { Text } from '../shop/languages';
import { products } from '../shop/products';
import { storesOf } from '../shop/stores';
import { analysesOf, historyEntry } from './history';
import { routinesFor } from './routine';
import { tintlyEvents } from './tintly';

/** Mei has used every beauty service; nobody else has used any. */
export const hasEveryResult = ({ member }: Call) => member?.email === 'mei@example.com';

const withShades = (shades: string) => products.filter(({ kind }) => kind.shades === shades);
const codesOf = (shades: string) =>
  withShades(shades)
    .slice(0, 3)
    .map(({ code }) => code);

const tip: Text = [
  'Strong sun today: put on sunscreen again at noon, and cool your skin with a light gel in the evening.',
  '今日陽光猛烈，中午記得補塗防曬。',
  'วันนี้แดดแรง อย่าลืมเติมกันแดดตอนเที่ยง',
  'Matahari terik hari ini: oleskan tabir surya lagi siang nanti.',
  'Hôm nay nắng gắt: nhớ thoa lại kem chống nắng vào buổi trưa.',
];

const weather = (call: Call) => ({
  theme: 2,
  temperature: 29,
  humidity: 74,
  uvLabel: 'H',
  iconLink: `${call.origin}/medias/profile/sun.svg`,
  beauticianAnswer: call.text(tip),
  beauticianImage: '',
  beauticianLinkText: call.text(['Read the article', '閱讀文章', 'อ่านบทความ', 'Baca artikel', 'Đọc bài viết']),
  beauticianLink: `${call.origin}/blog/skincare`,
});

export const seasonalColor = (call: Call) => ({
  seasonalResult: 'BLISSFUL_SPRING',
  storeName: storesOf(call.market.id)[0]?.name,
  lips: { productCodeList: codesOf('lips') },
  eyeCheeks: { productCodeList: codesOf('blush') },
});

const routineProduct = ({ detail }: GlowscanProductEntry = {}) =>
  detail && { productCode: `BP_${detail.sku}`, name: detail.name, image: detail.packshotImageUrl };

/** What the member's latest analysis adds to their summary. */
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

/** The page "tagging": a member's summary. Guests only get the weather. */
export function tagging(call: Call) {
  if (!call.member) return { weather: weather(call), isGlowscan: false, isFoundation: false };
  const { glowscanTab = null, ...skin } = skinFacts(call) ?? {};
  const isWhole = hasEveryResult(call);
  const foundation = latestResultOf(call);
  const lastUpdated = glowscanTab?.lastUpdated;
  return {
    weather: weather(call),
    isGlowscan: !!glowscanTab,
    isFoundation: !!foundation,
    ...skin,
    profile: isWhole ? { skinTone: '#DFB38E', level: '3' } : {},
    product: { foundationProduct: foundation ? shadesIn(call, foundation) : null },
    tintly: isWhole ? { lastUpdated, events: tintlyEvents() } : null,
    seasonalColor: isWhole ? seasonalColor(call) : null,
    tab: {
      glowscanTab,
      foundationTab: foundation
        ? {
            lastUpdated: foundation.date.toLocaleDateString('en-US', {
              year: 'numeric',
              month: '2-digit',
              day: '2-digit',
            }),
          }
        : null,
      tintlyTab: isWhole ? { recentViewProductsCount: 4, event: 'try_on' } : null,
    },
  };
}
