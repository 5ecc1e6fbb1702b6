import type { GlowscanProductEntry } from '@/records/skin-analysis';
import type { Call } from '../call';
import { latestResultOf, shadesIn } from '../foundation/results';
import type { Text } from '../shop/languages';
import { products } from '../shop/products';
import { shadesOf } from '../shop/shades';
import { shownName, storesOf } from '../shop/stores';
import { analysesOf, dayOf, historyEntry } from './history';
import { routinesFor } from './routine';
import { tintlyResult } from './tintly';

/** Mei has used every beauty service; everybody else none. */
export const hasEveryResult = ({ member }: Call) => member?.email === 'mei@example.com';

const withShades = (shades: string) => products.filter(({ kind }) => kind.shades === shades);
const codesOf = (shades: string) =>
  withShades(shades)
    .slice(0, 3)
    .map(({ code }) => code);

const tip: Text = [
  'Strong sun today: put on sunscreen again at noon, and cool your skin with a light gel in the evening.',
  '今日陽光猛烈，出門前二十分鐘先塗防曬，中午記得補塗一次，在戶外時盡量留在陰涼處。晚上以溫和的潔面乳洗淨，再用清爽的啫喱為肌膚降溫及補充水分，也別忘了多喝水。',
  'วันนี้แดดแรง อย่าลืมเติมกันแดดตอนเที่ยง แล้วปลอบประโลมผิวด้วยเจลเนื้อบางเบาในตอนเย็น',
  'Matahari terik hari ini: oleskan tabir surya lagi siang nanti, lalu sejukkan kulit dengan gel ringan di malam hari.',
  'Hôm nay nắng gắt: nhớ thoa lại kem chống nắng vào buổi trưa và làm dịu da bằng gel mỏng nhẹ vào buổi tối.',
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
