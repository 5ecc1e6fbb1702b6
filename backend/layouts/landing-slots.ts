import type { CmsComponent } from '@/records/cms';
import type { ComponentPosition } from '@/rules/content/cms-component-types';
import type { Call } from '../call';
import { brands } from '../shop/brands';
import type { Text } from '../shop/languages';
import type { Product } from '../shop/products';
import { campaigns } from './campaigns';
import { subcategories, uids } from './components';
import { bannerOf, bannerUids, type Form, sceneOf } from './landing-banners';
import type { Subject, Theme } from './landing-subjects';
import { posts, landingTexts as words } from './landing-texts';
import { appLink } from './layout';

const day = 86_400_000;
const postTopics = ['serums', 'suncare', 'masks'];

export const blogPosts = (call: Call): CmsComponent[] =>
  posts.map((headline, at) => ({
    uid: `post-${at + 1}`,
    headline: call.text(headline),
    postDate: new Date(call.shop.now().getTime() - (at + 2) * 5 * day).toISOString(),
    media: { url: sceneOf(`category-${postTopics[at]}`, 'wide') },
    urlLink: appLink(call, 'INAPPURL', `?url=${call.origin}/blog/${at + 1}`),
  }));

const codesOf = (list: Product[]) =>
  list
    .slice(0, 10)
    .map(({ code }) => code)
    .join(' ');

/** The content of a slot at each position of the subject's page. */
export function slotsAbout(call: Call, subject: Subject) {
  const { text } = call;
  const { products, lead, groups, all, brand } = subject;
  const name = text(subject.name);
  const story = text(words.story).replace('{R1}', name);
  // The largest discounts first: in the order of the best sellers both lists would begin with the same.
  const reduced = products
    .filter(({ markdown, offer, variants }) => (markdown > 0 || offer) && variants[0].stock > 0)
    .sort((a, b) => b.markdown - a.markdown);
  const allLink = appLink(call, all.path, all.id);
  const [other, another] = campaigns.filter(({ id }) => id !== subject.code) as [Theme, Theme];

  const scene = (at: number) => (groups[at % groups.length] ?? lead).code;
  const one = (theme: Theme, form: Form) => [bannerOf(call, theme, form)];
  const ofGroups = (form: Form) => groups.map((theme) => bannerOf(call, theme, form));
  const list = (title: Text, found: Product[]) => ({
    title: text(title),
    productCodes: codesOf(found),
    searchQuery: all.id,
  });
  const tab = (title: Text, found: Product[]): CmsComponent[] =>
    found.length > 0
      ? [{ typeCode: 'ProductCarouselComponent', title: text(title), productCodes: codesOf(found) }]
      : [];
  const film: CmsComponent = {
    typeCode: 'VideoComponent',
    title: text(words.video),
    descriptionText: text(words.videoLine),
    content: call.origin + sceneOf(scene(0), 'film').replace('/banners/', '/videos/'),
  };
  const wordMark = (look: string) => ({ name, media: { url: `/medias/brands/${brand?.code}.svg?wide=${look}` } });

  return {
    TopBanner: one(lead, brand ? 'flat' : 'line'),
    MainBanner: one(lead, 'main'),
    BottomBanner: one(another, 'line'),
    BannerSection: ofGroups('high'),
    BannerSection1: ofGroups('high'),
    BannerSection2: groups.map((theme) => bannerOf(call, { ...theme, code: `${theme.code}-tile` }, 'label')),
    BannerSection3: one(other, 'strip'),
    BannerCarousel: [{ typeCode: 'RotatingImagesComponent', banners: bannerUids(subject, 'flat').join(' ') }],
    CategoryBanner: ofGroups('flat'),
    ShopAllLink: [{ name: text(words.shopAll), url: allLink }],
    BannerSplit: [{ content: text(words.terms) }],
    ShopByRangeSplit: [{ content: text(words.byRange) }],
    PromotionVideo: [film],
    BlogPost: [{ blogPosts: uids(blogPosts(call)) }],
    Subcategories: [{ subcategories: uids(subcategories(call, subject.code)) }],
    ProductCarousel: [...tab(words.offers, reduced), ...tab(words.bestSellers, products)],

    BrandLogo: [wordMark('dark')],
    BrandHeroBanner: [
      { typeCode: 'R7RotatingImagesComponent', banners: bannerUids(subject, 'hero').join(' ') },
      {
        typeCode: 'R7ProductBannerComponent',
        products: products[0]?.code,
        urlLink: appLink(call, 'PDP', products[0]?.code),
      },
    ],
    BrandingBanner: one(other, 'strip'),
    BrandingNameBanner: [{ ...wordMark('light'), headline: text(words.shopAll), urlLink: allLink }],
    BrandBanner: ofGroups('high'),
    BrandBannerCarousel: [
      {
        typeCode: 'R7RotatingImagesComponent',
        banners: bannerUids(subject, 'tall').slice(1).join(' '),
        displayTitle: text(words.explore),
      },
      { typeCode: 'R7CMSLinkComponent', linkName: text(words.more), url: allLink },
    ],
    BrandStorySplit: [{ content: text(words.ourStory) }],
    BrandStoryParagraph: [{}],
    BrandVideo: [film],
    BrandVideoProduct: [{ ...list(words.howTo, products.toReversed()), video: film }],
    BrandPromotion: [{ video: film }, ...one(groups[0] ?? lead, 'wide')],
    BrandPromotionParagraph: [
      { media: { url: `${sceneOf(scene(1), 'page')}&dark=1` }, title: text(words.promise) },
      { content: story },
    ],
    BrandLandingProductCarousel: [list(words.picks, products)],
    BrandProductCarouselBanner: [
      {
        ...list(words.routine, [...new Map(products.map((product) => [product.kind, product])).values()]),
        responsiveBanner: {
          title: text(words.routine),
          content: text(words.range),
          media: { mobile: { url: sceneOf(scene(2), 'square') } },
        },
      },
    ],
    BrandAllProductCarousel: [{ productCodes: codesOf(products) }],

    // The app only shows placeholders for these.
    BrandCarousel: brands.slice(0, 6).map(({ code, name }) => ({ name, urlLink: appLink(call, 'BRD', code) })),
    PromotionTitleBanner: [{}],
    ShoppingSpreeBanner: [{}],
    sectionNameImage: [{}],
    servicesAndEventMainBanner: [{}],
    NestedTabs: [{ typeCode: 'NestedTabComponent' }],
  } satisfies Partial<Record<ComponentPosition | 'NestedTabs', CmsComponent[]>>;
}
export type SlotName = keyof ReturnType<typeof slotsAbout>;
