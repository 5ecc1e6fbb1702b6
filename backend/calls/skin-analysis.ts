import { randomUUID } from 'node:crypto';
import type { SkinAnalystData } from '@/store/skin-analysis/slice';
import { Bare, type Call, type Calls } from '../call';
import { lookup } from '../lookup';
import { Refusal } from '../refusal';
import { languagesOf, type Text } from '../shop/languages';
import { pricesOf } from '../shop/prices';
import { type Product, products } from '../shop/products';
import { readTable } from '../shop/table';
import { ordersOf } from './orders';

// Concern as an analysis names it, its name in promotions, then its name in English, Chinese, Thai, Indonesian and
// Vietnamese.
const concerns = readTable(`
finelines|FINE_LINES|Fine Lines|細紋|ริ้วรอย|Garis Halus|Nếp nhăn nhỏ
wrinkles|WRINKLES|Wrinkles|皺紋|ร่องลึก|Kerutan|Nếp nhăn
firmness|FIRMNESS|Firmness|緊緻度|ความกระชับ|Kekencangan|Độ săn chắc
pores|PORES|Pores|毛孔|รูขุมขน|Pori-pori|Lỗ chân lông
pigmentation|PIGMENTATION|Pigmentation|色斑|จุดด่างดำ|Pigmentasi|Sắc tố da
radiance|RADIANCE|Radiance|光澤|ความกระจ่างใส|Kecerahan|Độ rạng rỡ
acne|ACNE|Acne|暗瘡|สิว|Jerawat|Mụn
`);
const ranges = ['PRIORITY', 'NORMAL', 'GOOD', 'GREAT'];
const skincare = products.filter(({ department }) => department === 'skincare');

/** The same face and answers give the same scores. */
function analyse({ facePicture = '', age = 30 }: { facePicture?: string; age?: number }): SkinAnalystData {
  const seed = [...facePicture.slice(-60)].reduce((sum, letter) => sum + letter.charCodeAt(0), Number(age));
  const scored = concerns.map(([concernCode], at) => {
    const percentScore = Math.round((3 + ((seed * (at + 3)) % 65) / 10) * 10) / 10;
    return { concernCode, percentScore, concernRangeCode: `CONCERN_RANGE_${ranges[Math.floor(percentScore / 2.6)]}` };
  });
  const overall = scored.reduce((sum, { percentScore }) => sum + percentScore, 0) / scored.length;
  return {
    analysisId: randomUUID(),
    calculatedAge: Math.round(Number(age) + 4 - overall / 2),
    overallScore: Math.round(overall * 10),
    concerns: scored,
  };
}

const productEntry = (call: Call, product: Product | undefined) =>
  product && {
    detail: {
      sku: product.code.replace('BP_', ''),
      name: call.text(product.name),
      brandCode: product.brand.code,
      packshotImageUrl: `${call.origin}/medias/products/${product.variants[0].code}-front.svg`,
      ecommerce: { price: pricesOf(product.variants[0], call.market).selling, currency: call.market.currency },
    },
  };

/** The skincare product of a step, another one in the evening. */
const stepProduct = (call: Call, category: string, at: number) => {
  const fitting = skincare.filter(({ kind }) => kind.category.parent?.code === category);
  return productEntry(call, fitting[at % fitting.length]);
};

const routine = (call: Call, type: string, at: number) => ({
  type,
  cleanse: stepProduct(call, 'cleansers', at),
  tone: stepProduct(call, 'toners', at),
  mask: at === 1 ? stepProduct(call, 'masks', at) : undefined,
  activate: stepProduct(call, 'serums', at),
  moisturize: stepProduct(call, 'moisturisers', at),
  protect: at === 0 ? stepProduct(call, 'suncare', at) : undefined,
});

interface Question {
  type: string;
  title: Text;
  answers: Text[];
}

const questions: Question[] = [
  {
    type: 'GENDER',
    title: ['I am', '我是', 'ฉันเป็น', 'Saya', 'Tôi là'],
    answers: [
      ['A woman', '女士', 'ผู้หญิง', 'Perempuan', 'Nữ'],
      ['A man', '男士', 'ผู้ชาย', 'Laki-laki', 'Nam'],
    ],
  },
  { type: 'AGE', title: ['My age', '我的年齡', 'อายุของฉัน', 'Usia saya', 'Tuổi của tôi'], answers: [] },
  {
    type: 'SKIN_TYPE',
    title: ['My skin is', '我的膚質', 'ผิวของฉัน', 'Kulit saya', 'Da của tôi'],
    answers: [
      ['Very dry', '極乾性', 'แห้งมาก', 'Sangat kering', 'Rất khô'],
      ['Dry', '乾性', 'แห้ง', 'Kering', 'Khô'],
      ['Normal', '中性', 'ปกติ', 'Normal', 'Thường'],
      ['Combination', '混合性', 'ผสม', 'Kombinasi', 'Hỗn hợp'],
      ['Oily', '油性', 'มัน', 'Berminyak', 'Dầu'],
    ],
  },
  {
    type: 'SKIN_SENSITIVE',
    title: ['Is it sensitive?', '是否敏感？', 'ผิวแพ้ง่ายไหม', 'Apakah sensitif?', 'Có nhạy cảm không?'],
    answers: [
      ['Yes', '是', 'ใช่', 'Ya', 'Có'],
      ['No', '否', 'ไม่', 'Tidak', 'Không'],
    ],
  },
];

const concernOptions = (call: Call) =>
  concerns.map(([code, , ...name], at) => ({
    id: String(at + 1),
    type: 'SKIN_CONCERN',
    text: call.text(name as unknown as Text),
    image: `${call.origin}/medias/icons/${code}.svg`,
  }));

function shade(call: Call, at: number) {
  const foundation = products.find(({ kind }) => kind.shades === 'skin');
  const variant = foundation?.variants[at];
  return (
    variant && {
      productCode: variant.code,
      colorCode: variant.shade?.hex,
      brand: foundation?.brand.name,
      name: call.text(variant.product.name),
    }
  );
}

const history = (call: Call) => {
  const { overallScore, calculatedAge, concerns: scored = [] } = analyse({ facePicture: call.member?.uid });
  const levels = scored.map(({ concernCode = '', percentScore = 0, concernRangeCode = '' }) => [
    concernCode,
    { score: percentScore * 10, level: concernRangeCode.replace('CONCERN_RANGE_', '') },
  ]);
  return {
    lastUpdated: call.shop.now().toISOString().slice(0, 10),
    overallScore,
    calculatedAge,
    ...Object.fromEntries(levels),
  };
};

const tip: Text = [
  'Strong sun today: put on sunscreen again at noon.',
  '今日陽光猛烈，中午記得補塗防曬。',
  'วันนี้แดดแรง อย่าลืมเติมกันแดดตอนเที่ยง',
  'Matahari terik hari ini: oleskan tabir surya lagi siang nanti.',
  'Hôm nay nắng gắt: nhớ thoa lại kem chống nắng vào buổi trưa.',
];

/** A member's summary; guests only get the weather. */
function summary(call: Call) {
  const weather = {
    theme: 2,
    temperature: 29,
    humidity: 74,
    uvLabel: 'H',
    iconLink: `${call.origin}/medias/icons/sunny.svg`,
    beauticianAnswer: call.text(tip),
    beauticianImage: '',
  };
  if (!call.member) return { weather, isGlowscan: false, isFoundation: false };
  const { overallScore, lastUpdated } = history(call);
  const lips = products.filter(({ kind }) => kind.shades === 'lips').slice(0, 3);
  const cheeks = products.filter(({ kind }) => kind.shades === 'blush').slice(0, 3);
  return {
    weather,
    isGlowscan: true,
    isFoundation: true,
    profile: { skinTone: '#DFB38E', level: '3' },
    answer: { glowscanAnswer: { skinType: 'combination' } },
    product: { foundationProduct: { lighter: shade(call, 1), best: shade(call, 2), darker: shade(call, 3) } },
    tab: { glowscanTab: { overallScore, lastUpdated }, foundationTab: { lastUpdated } },
    seasonalColor: {
      seasonalResult: 'SPRING',
      lips: { productCodeList: lips.map(({ code }) => code) },
      eyeCheeks: { productCodeList: cheeks.map(({ code }) => code) },
    },
  };
}

/** Concerns that members chose, by member. */
const chosen = ({ shop, member }: Call): Set<string> => {
  const key = `concerns ${member?.uid ?? ''}`;
  const own = shop.follows.get(key) ?? new Set(['1', '4']);
  shop.follows.set(key, own);
  return own;
};

const profilePages = lookup<Record<string, (call: Call) => unknown>>({
  homepage: (call) => ({ glowscan: { lastUpdated: call.member ? history(call).lastUpdated : null } }),
  tagging: summary,
  'glowscan/history': (call) => (call.member ? [history(call)] : []),
  myConcern: (call) => concernOptions(call).filter(({ id }) => chosen(call).has(id)),
  myConcernAll: concernOptions,
});

export const skinAnalysisCalls: Calls = {
  glowscanImageAPI({ body }) {
    const [head, image] = String(body.image).split(',');
    if (!head?.startsWith('data:image/') || !image) throw new Refusal('4001', 'This is no picture');
    return new Bare({ status: 1000, imageurl: image });
  },
  skinAnalystAPI: ({ body }) => analyse(body),
  glowscanRoutineAPI: (call) => [routine(call, 'DAY', 0), routine(call, 'NIGHT', 1)],
  glowscanEmailAPI: () => ({}),
  glowscanQuestionListAPI: ({ text }) =>
    questions.map(({ type, title, answers }, at) => ({
      id: at + 1,
      type,
      title: text(title),
      subTitle: text(title),
      overlapTitle: text(title),
      background: ['#E5F2EE', '#FBEDE0', '#F3E9F5', '#E6EFF8'][at],
      answer: answers.map((answer, id) => ({ id, title: text(answer) })),
      ...(type === 'AGE' && { answerLowerLimit: 18, answerUpperLimit: 99 }),
    })),
  glowscanAcnePointAPI: () => [
    { type: 'papule', x: 210, y: 320 },
    { type: 'comedone', x: 290, y: 300 },
  ],
  glowscanHomepageAPI: ({ market }) => ({
    // Without words of their own the pages show the app's.
    configJson: JSON.stringify({ details: languagesOf(market.id).map(({ isocode }) => ({ languageKey: isocode })) }),
  }),
  glowscanProductPromotionAPI(call) {
    const at = concerns.findIndex(([, type]) => type === call.query.type);
    return at < 0 ? [] : skincare.slice(at * 3, at * 3 + 3).map((product) => productEntry(call, product));
  },
  getSeasonalColorResultApi: (call) => summary(call).seasonalColor,

  glowscanBeautyProfilepageAPI: (call) => profilePages[call.path.key ?? '']?.(call),
  glowscanBeautyGetbaseproductAPI: ({ query }) =>
    Object.fromEntries(
      (query.productcode ?? '').split(',').flatMap((code) => {
        const product = products.find(({ variants }) => variants.some((variant) => variant.code === code));
        return product ? [[code, product.code]] : [];
      }),
    ),
  postMyConcernUpdateAPI(call) {
    const own = chosen(call);
    own.clear();
    for (const id of call.body.selected ?? []) own.add(String(id));
    return {};
  },
  getSubClubResultApi: ({ member }) => new Bare({ hashedId: member ? `hash-${member.uid}` : '' }),
  postBeautyProfileUserUpdate: () => ({}),
  glowscanBeautyProfilepageProductAPI: () =>
    new Bare({
      brands: skincare.slice(0, 6).map(({ brand, code }, at) => ({
        brand: brand.code,
        brand_rank: 6 - at,
        products: [{ base_product: code }],
      })),
    }),
  postPurchaseHistory(call) {
    if (!call.member) return new Bare({});
    const bought = ordersOf(call).find(({ steps }) => steps === 5)?.cart.lines ?? [];
    const open = bought.map(({ variant }) => ({ base_product: variant.product.code, review: 0 }));
    return new Bare({ categories: [{ category: 'skincare', products: open }] });
  },
  postReviewFlipCardUpdate: () => ({}),
  getConcernProductResultApi: () =>
    new Bare({ products: skincare.slice(0, 8).map(({ code }, at) => ({ base_product_code: code, rank: at + 1 })) }),
  getSimilarResultApi: () =>
    new Bare({
      concerns: concerns.map(([id = '', , en, zh], at) => ({
        id,
        concern_en: en,
        concern_zh_cn: zh,
        concern_zh_hk: zh,
        product_type: [
          {
            concern_type_id: at + 1,
            customer_count: 820 - at * 90,
            type_en: 'Serums',
            type_zh_cn: '精华',
            type_zh_hk: '精華',
          },
        ],
      })),
    }),
};
