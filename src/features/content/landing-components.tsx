import { NavigationContext } from '@react-navigation/native';
import type { ComponentType, ReactElement } from 'react';
import type { ScreenNavigation } from '@/navigation/routes';
import type { CmsComponent } from '@/records/cms';
import { CmsComponentTypes, type ComponentPosition } from '@/rules/content/cms-component-types';
import { SilentErrorBoundary } from '@/ui/states/SilentErrorBoundary';
import * as pagers from './blocks/banner-pagers';
import * as rows from './blocks/banner-rows';
import * as events from './blocks/events';
import * as placeholders from './blocks/placeholders';
import * as products from './blocks/products';
import { ShopAllLink_Components } from './blocks/ShopAllLink';
import * as banners from './blocks/single-banners';
import * as texts from './blocks/texts';
import * as videos from './blocks/videos';
import type { BlockProps, PageContext } from './page-context';

type Block = ComponentType<BlockProps>;

/** Slots of blocks with a single component may contain several: each gets its own block. */
const each = (One: Block): Block =>
  function Each({ components, page }) {
    // biome-ignore lint/suspicious/noArrayIndexKey: components keep their places
    return components.map((component, at) => <One key={at} components={[component]} page={page} />);
  };

/** The block of a slot, by its position. Slots of other positions are not shown. */
const blocks: Partial<Record<ComponentPosition, Block>> = {
  TopBanner: each(banners.TopBanner_Components),
  BottomBanner: each(banners.BottomBanner_Components),
  MainBanner: each(banners.MainBanner_Components),
  BannerSection: pagers.BannerSection_Components,
  BannerSection1: rows.BannerSection1_Components,
  BannerSection2: rows.BannerSection2_BannerComponent,
  BannerSection3: each(banners.BannerSection3_Components),
  BannerCarousel: each(pagers.BannerCarousel_Components),
  CategoryBanner: pagers.CategoryBanner_Components,
  ShopAllLink: ShopAllLink_Components,
  BannerSplit: each(texts.BannerSplit_Components),
  ShopByRangeSplit: each(texts.ShopByRangeSplit_Components),
  ProductCarousel: products.ProductCarousel_Components,
  PromotionVideo: videos.Video_Components,
  BlogPost: events.BlogPost_Components,
  Events: each(events.Events_Components),
  servicesAndEventOurEvent: each(events.Events_Components),

  BrandLogo: each(banners.BrandLogo_Components),
  BrandCarousel: rows.BrandCarousel_Components,
  BrandHeroBanner: pagers.BrandHeroBanner_Components,
  BrandingBanner: each(banners.BrandingBanner_Components),
  BrandingNameBanner: each(banners.BrandingNameBanner_Components),
  BrandBanner: pagers.BrandBanner_Components,
  BrandBannerCarousel: rows.BrandBannerCarouselSlot_Components,
  BrandStorySplit: each(texts.BrandStorySplit_Components),
  BrandStoryParagraph: texts.BrandStoryParagraph_Components,
  BrandVideo: videos.Video_Components,
  BrandVideoProduct: each(products.BrandVideoProduct_Components),
  BrandPromotion: videos.BrandPromotion_Components,
  BrandPromotionParagraph: texts.BrandPromotionParagraph_Components,
  BrandLandingProductCarousel: each(products.BrandLandingProductCarousel_Components),
  BrandProductCarouselBanner: each(products.BrandProductCarouselBanner_Components),
  BrandAllProductCarousel: each(products.BrandAllProductCarousel_Components),

  PromotionTitleBanner: placeholders.PromotionTitleBanner_BannerComponent,
  ShoppingSpreeBanner: placeholders.ShoppingSpreeBanner_BannerComponent,
  sectionNameImage: placeholders.sectionNameImage_BannerComponent,
  servicesAndEventMainBanner: placeholders.servicesAndEventMainBanner_RotatingImagesComponent,
};

function findBlock(position: string | undefined, typeCode: string | undefined): Block | undefined {
  const { ComponentPosition, ComponentType: types } = CmsComponentTypes;
  if (position === ComponentPosition.BannerCarousel && typeCode === types.NestedTabComponent) {
    return placeholders.BannerCarousel_NestedTabComponent;
  }
  return position && Object.hasOwn(blocks, position) ? blocks[position as ComponentPosition] : undefined;
}

export const LandingComponents = {
  /**
   * The block for one slot of a content page, or nothing when no block draws its position. `navigation` is that of the
   * screen that shows it: videos and carousels stop while the screen is covered.
   */
  getLandingComponentsWith(
    position: string | undefined,
    typeCode: string | undefined,
    data: CmsComponent | CmsComponent[] | undefined,
    navigation?: ScreenNavigation,
    page: PageContext = {},
  ): ReactElement | null {
    const Block = findBlock(position, typeCode);
    if (!Block) return null;
    const components = Array.isArray(data) ? data : data ? [data] : [];
    const block = <Block components={components} page={page} />;
    return (
      <SilentErrorBoundary>
        {navigation ? <NavigationContext value={navigation}>{block}</NavigationContext> : block}
      </SilentErrorBoundary>
    );
  },
};
