import type { ProfilePages } from '@/records/beauty-profile';
import { Bare, type Call, type Calls } from '../call';
import { lookup } from '../lookup';
import { notFound } from '../refusal';
import { inLanguage, type Text } from '../shop/languages';
import { type Product, products } from '../shop/products';
import { concerns } from '../skin/concerns';
import { analysesOf, historyEntry } from '../skin/history';
import { homepage } from '../skin/homepage';
import { chooseConcerns, chosenConcerns, concernOptions } from '../skin/my-concerns';
import { skincare } from '../skin/routine';
import { seasonalColor, tagging } from '../skin/tagging';
import { tutorialSlides } from '../skin/tutorial';
import { beautyPurchaseCalls } from './beauty-purchases';

/** Used within a sentence: "640 people buy serums". */
const serums: Text = ['serums', '精華', 'เซรั่ม', 'serum', 'tinh chất'];

/** The records of similar concerns hold a name in every language: `concern_en`, `concern_zh_hk`. */
const inAllLanguages = ({ market }: Call, field: 'concern' | 'type', name: Text) => ({
  [`${field}_en`]: name[0],
  [`${field}_zh_hk`]: inLanguage(name, market.id === 'tvytw' ? 'zh_TW' : 'zh_HK'),
  [`${field}_zh_cn`]: inLanguage(name, 'zh_CN'),
  [`${field}_th`]: name[2],
  [`${field}_id`]: name[3],
  [`${field}_vi`]: name[4],
});

const channels = (hex: string) => [0, 2, 4].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));

/** The make-up whose first shade, which its picture shows, comes closest to a colour. */
function inColour(wanted = ''): Product[] {
  const aim = channels(wanted);
  const distance = ({ variants: [{ shade }] }: Product) =>
    channels(shade?.hex.slice(1) ?? '').reduce((sum, value, at) => sum + (value - (aim[at] ?? 0)) ** 2, 0);
  return products
    .filter(({ department, variants }) => department === 'makeup' && variants[0].shade)
    .sort((a, b) => distance(a) - distance(b))
    .slice(0, 6);
}

const history = (call: Call) => analysesOf(call).map(historyEntry);

const profilePages = lookup<Record<string, (call: Call) => ProfilePages[keyof ProfilePages]>>({
  homepage,
  tagging,
  'glowscan/history': history,
  myConcern: chosenConcerns,
  myConcernAll: concernOptions,
} satisfies { [Key in keyof ProfilePages]: (call: Call) => ProfilePages[Key] });

export const beautyProfileCalls = {
  getSeasonalColorResultApi: seasonalColor,

  glowscanBeautyProfilepageAPI(call) {
    const page = profilePages[call.path.key ?? ''];
    if (!page) throw notFound('Page');
    return page(call);
  },
  glowscanBeautyGetbaseproductAPI: ({ query }) =>
    Object.fromEntries(
      (query.productcode ?? '').split(',').flatMap((code) => {
        const product = products.find(({ variants }) => variants.some((variant) => variant.code === code));
        return product ? [[code, product.code]] : [];
      }),
    ),
  postMyConcernUpdateAPI: chooseConcerns,
  beautyProfileTutorialApi: tutorialSlides,
  colorOfTheYearApi: ({ path }) => ({
    _id: `coty-${path.colour}`,
    hexcode: path.colour,
    color_group: 'brown',
    recommendation_id: 'coty-1',
    products: inColour(path.colour).map(({ code }) => ({ target_prod_code: code })),
  }),
  getSubClubResultApi: ({ member }) => new Bare({ hashedId: member ? `hash-${member.uid}` : '' }),
  ...beautyPurchaseCalls,
  getConcernProductResultApi: () =>
    new Bare({
      products: skincare
        .filter(({ kind }) => kind.category.parent?.code === 'serums')
        .slice(0, 9)
        .map(({ code }, at) => ({ base_product_code: code, rank: at + 1 })),
    }),
  getSimilarResultApi: (call) =>
    new Bare({
      concerns: concerns.map(({ name }, at) => ({
        ...inAllLanguages(call, 'concern', name),
        product_type: [
          { concern_type_id: at + 1, customer_count: 820 - at * 90, ...inAllLanguages(call, 'type', serums) },
        ],
      })),
    }),
} satisfies Calls;
