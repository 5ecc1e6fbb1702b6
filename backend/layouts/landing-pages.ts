import type { CmsComponent, CmsPage } from '@/records/cms';
import type { ComponentPosition } from '@/rules/content/cms-component-types';
import type { Call } from '../call';
import { type Brand, brands } from '../shop/brands';
import { type Category, categories, pathTo } from '../shop/categories';
import type { Text } from '../shop/languages';
import { type Product, products } from '../shop/products';
import { type Campaign, campaigns } from './campaigns';
import { subcategories, uids } from './components';
import { posts, landingTexts as words } from './landing-texts';
import { appLink, banner } from './layout';

// Heights of banners that are 800 wide, by the form in which a block shows them.
const heights = {
  line: 128,
  strip: 187,
  flat: 334,
  high: 483,
  card: 484,
  name: 157,
  hero: 1202,
  tall: 1199,
  page: 1492,
};
type Form = keyof typeof heights;

const uidOf = (campaign: Campaign, form: Form) => `${form}-${campaign.code}`;

function shaped(call: Call, campaign: Campaign, form: Form): CmsComponent {
  const { code, path, id, title, line } = campaign;
  const media = { url: banner(call, code, title, line, heights[form]) };
  return { uid: uidOf(campaign, form), name: call.text(title), media, urlLink: appLink(call, path, id) };
}
const allShaped = (call: Call, form: Form) => campaigns.map((campaign) => shaped(call, campaign, form));

const postsOf = (call: Call): CmsComponent[] =>
  posts.map((headline, at) => ({
    uid: `post-${at + 1}`,
    headline: call.text(headline),
    postDate: new Date(call.shop.now().getTime() - (at + 2) * 5 * 86_400_000).toISOString(),
    media: { url: banner(call, `post-${at}`, headline, words.none, 457) },
    urlLink: appLink(call, 'INAPPURL', `?url=${call.origin}/blog/${at + 1}`),
  }));

/** What the slots of landing pages name by uid. */
export const landingComponents = (call: Call): CmsComponent[] => [
  ...allShaped(call, 'flat'),
  ...allShaped(call, 'hero'),
  ...allShaped(call, 'tall'),
  ...postsOf(call),
];

/** What a page is about. */
interface Subject {
  name: string;
  /** Finds all its products. */
  query: string;
  products: Product[];
  /** Where a category's page has groups of its own. */
  category?: string;
}

const codesOf = (list: Product[]) =>
  list
    .slice(0, 10)
    .map(({ code }) => code)
    .join(' ');

/** Something for every position that the app can draw. */
function contentOf(call: Call, { name, query, products: own, category }: Subject) {
  const { text } = call;
  const about = (sentence: Text) => text(sentence).replace('{R1}', name);
  const [first, second, third, fourth] = campaigns as [Campaign, Campaign, Campaign, Campaign];
  const rotating = (form: Form, typeCode: string): CmsComponent => ({
    typeCode,
    banners: campaigns.map((campaign) => uidOf(campaign, form)).join(' '),
  });
  const list = { productCodes: codesOf(own), searchQuery: query };
  const tab = (title: Text, found: Product[]): CmsComponent[] =>
    found.length > 0
      ? [{ typeCode: 'ProductCarouselComponent', title: text(title), productCodes: codesOf(found) }]
      : [];
  const film: CmsComponent = {
    typeCode: 'VideoComponent',
    title: text(words.video),
    descriptionText: text(words.videoLine),
    content: call.origin + banner(call, 'film', words.video, words.videoLine).replace('/banners/', '/videos/'),
  };

  return {
    TopBanner: [shaped(call, first, 'line')],
    BottomBanner: [shaped(call, second, 'line')],
    MainBanner: [shaped(call, third, 'flat')],
    BannerSection: campaigns.slice(1).map((campaign) => shaped(call, campaign, 'high')),
    BannerSection1: allShaped(call, 'card'),
    BannerSection2: allShaped(call, 'high'),
    BannerSection3: [shaped(call, fourth, 'strip')],
    BannerCarousel: [rotating('flat', 'RotatingImagesComponent')],
    CategoryBanner: allShaped(call, 'flat'),
    ShopAllLink: [{ name: text(words.shopAll), url: appLink(call, 'SEARCH', query) }],
    BannerSplit: [{ content: text(words.terms) }],
    ShopByRangeSplit: [{ content: text(words.range) }],
    PromotionVideo: [film],
    BlogPost: [{ blogPosts: posts.map((_, at) => `post-${at + 1}`).join(' ') }],
    Subcategories: [{ subcategories: category ? uids(subcategories(call, category)) : '' }],

    BrandLogo: [shaped(call, first, 'name')],
    BrandCarousel: brands.slice(0, 6).map((brand) => ({ name: brand.name, urlLink: appLink(call, 'BRD', brand.code) })),
    BrandHeroBanner: [
      rotating('hero', 'R7RotatingImagesComponent'),
      { typeCode: 'R7ProductBannerComponent', products: own[0]?.code, urlLink: appLink(call, 'PDP', own[0]?.code) },
    ],
    BrandingBanner: [shaped(call, second, 'strip')],
    BrandingNameBanner: [{ ...shaped(call, third, 'name'), headline: text(words.explore) }],
    BrandBanner: campaigns.slice(0, 3).map((campaign) => shaped(call, campaign, 'high')),
    BrandBannerCarousel: [
      { ...rotating('tall', 'R7RotatingImagesComponent'), displayTitle: text(words.explore) },
      { typeCode: 'R7CMSLinkComponent', linkName: text(words.more), url: appLink(call, 'SEARCH', query) },
    ],
    BrandStorySplit: [{ content: about(words.story) }],
    BrandStoryParagraph: [{}],
    BrandVideo: [film],
    BrandVideoProduct: [{ ...list, title: text(words.video), video: film }],
    BrandPromotion: [{ video: film }, shaped(call, third, 'high')],
    BrandPromotionParagraph: [
      {
        media: { url: `${banner(call, 'promise', words.none, words.none, heights.page)}&dark=1` },
        title: text(words.promise),
      },
      { content: about(words.story) },
    ],
    BrandLandingProductCarousel: [{ ...list, title: text(words.picks) }],
    BrandProductCarouselBanner: [
      {
        ...list,
        title: text(words.routine),
        responsiveBanner: {
          title: text(words.promise),
          content: text(words.range),
          media: { mobile: { url: banner(call, 'routine', words.routine, words.videoLine, 782) } },
        },
      },
    ],
    BrandAllProductCarousel: [{ productCodes: codesOf(own) }],
    ProductCarousel: [
      ...tab(words.bestSellers, own),
      ...tab(
        words.offers,
        own.filter(({ markdown }) => markdown > 0),
      ),
    ],
  } satisfies Partial<Record<ComponentPosition, CmsComponent[]>>;
}
type Position = keyof ReturnType<typeof contentOf>;

function page(call: Call, template: string, title: string, subject: Subject, positions: Position[]): CmsPage {
  const content = contentOf(call, subject);
  const contentSlot = positions.map((position) => ({
    slotId: `${position}Slot`,
    position,
    components: {
      component: content[position].map((one: CmsComponent, at) => ({ uid: `${position}-${at + 1}`, ...one })),
    },
  }));
  return { template, title, contentSlots: { contentSlot } };
}

const brandSubject = (brand: Brand): Subject => ({
  name: brand.name,
  query: `:mostRelevant:productBrandCode:${brand.code}`,
  products: products.filter((product) => product.brand === brand),
});

const brandPage = (call: Call, brand: Brand) =>
  page(call, 'brandLandingPageTemplate', brand.name, brandSubject(brand), [
    'BrandBanner',
    'BrandStorySplit',
    'BrandLandingProductCarousel',
    'BrandStoryParagraph',
    'BrandVideoProduct',
    'BrandBannerCarousel',
    'ShopAllLink',
    'BrandAllProductCarousel',
  ]);

function categoryPage(call: Call, category: Category): CmsPage {
  const name = call.text(category.name);
  const subject = {
    name,
    query: `:mostRelevant:category:${category.code}`,
    products: products.filter(({ kind }) => pathTo(kind.category).includes(category)),
    category: category.code,
  };
  return page(call, 'categoryLandingPageTemplate', name, subject, [
    'BannerCarousel',
    'Subcategories',
    'BannerSection3',
    'ShopAllLink',
    'BlogPost',
    'ProductCarousel',
  ]);
}

const offers: Subject = {
  name: '',
  query: ':bestSeller',
  products: products.filter(({ markdown, offer }) => markdown > 0 || offer !== undefined),
};

function promotionPage(call: Call, code: string): CmsPage {
  const campaign = campaigns.find(({ id }) => code.includes(id)) ?? campaigns[0];
  const title = campaign ? call.text(campaign.title) : '';
  return page(call, 'promotionLandingPageTemplate', title, offers, [
    'BannerSection',
    'BannerSection1',
    'BannerSplit',
    'PromotionVideo',
    'ProductCarousel',
  ]);
}

/** Every block that there is, one below the other: a page to look at while developing. */
function everyBlock(call: Call): CmsPage {
  const subject = brandSubject(brands[0] as Brand);
  return page(call, 'LandingPageTemplate', 'Blocks', subject, Object.keys(contentOf(call, subject)) as Position[]);
}

/** The landing page of a category, a brand or a promotion. */
export function landingPage(call: Call, code: string): CmsPage {
  if (code === 'every-block') return everyBlock(call);
  const category = categories.get(code);
  if (category) return categoryPage(call, category);
  const brand = brands.find((one) => code.includes(one.code) || code === one.name);
  return brand ? brandPage(call, brand) : promotionPage(call, code);
}
