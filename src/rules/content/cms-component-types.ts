/** An object with every text as both key and value. */
const named = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };

/**
 * Each text is both the key and the value, so a changed spelling changes what code compares with.
 * Case matters, and the list mixes styles: 'BrandLogo' beside 'sectionNameImage'.
 */
const ComponentPosition = named(
  'PageTitle',
  'CategoryTree',
  'TopBanner',
  'BottomBanner',
  'MainBanner',
  'BannerSection',
  'BannerSection1',
  'BannerSection2',
  'BannerSection3',
  'BannerCarousel',
  'ShopAllLink',
  'BannerSplit',
  'BrandCarousel',
  'ProductCarousel',
  'ShopByRangeSplit',
  'BrandStorySplit',
  'BrandBanner',
  'BrandStoryParagraph',
  'BrandVideo',
  'PromotionVideo',
  'BlogPost',
  'PromotionTitleBanner',
  'ShoppingSpreeBanner',
  'PromotionBanner',
  'CategoryBanner',
  'BestSellerSplit',
  'StoreCoupon',
  'servicesAndEventOurEvent',
  'sectionNameImage',
  'servicesAndEventMainBanner',
  'Services',
  'Events',
  'Subcategories',
  'BrandLogo',
  'BrandHeroBanner',
  'BrandingBanner',
  'BrandingNameBanner',
  'BrandBannerCarousel',
  'BrandVideoProduct',
  'BrandLandingProductCarousel',
  'BrandPromotion',
  'BrandProductCarouselBanner',
  'BrandPromotionParagraph',
  'BrandAllProductCarousel',
);
/**
 * The type shares its name with the constant and is derived from its keys, so a position added to
 * the list above is accepted here without a second edit. The constant itself is exported only
 * through CmsComponentTypes.
 */
export type ComponentPosition = keyof typeof ComponentPosition;

/**
 * No type is exported for these names, but named keeps them as literals, so a misspelt key fails
 * to compile.
 */
const ComponentType = named(
  'PageTitleComponent',
  'CMSFlexComponent',
  'BannerComponent',
  'RotatingImagesComponent',
  'CMSLinkComponent',
  'CMSParagraphComponent',
  'BrandCarouselComponent',
  'ProductCarouselComponent',
  'MisshaExclusiveComponent',
  'NestedTabComponent',
  'R7StoreLocatorEventComponentContainerComponent',
  'VideoComponent',
);

/** The positions of slots on a content page, and the types of components in them. */
export const CmsComponentTypes = { ComponentPosition, ComponentType };
