import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CmsContentSlot } from '@/records/cms';
import { Theme } from '@/ui/design-tokens';
import { LandingComponents } from '../landing-components';
import type { PageContext } from '../page-context';
import type { LandingContent } from './landing-content';
import { type CustomKoltComponentType, MiddlewareBanners } from './MiddlewareBanners';
import { SubcategoryStrip } from './SubcategoryStrip';

interface Props {
  content: LandingContent;
  page: PageContext;
  /** The page stands inside that of a category, which opens its groups. */
  hasSubcategories: boolean;
  onPressSubcategory?: (categoryCode: string, viewAll?: boolean) => void;
}

/** All blocks of a page: its own in their order, and the middleware's banners between them. */
export function LandingBlocks({ content, page, hasSubcategories, onPressSubcategory }: Props) {
  const { landing, components, pageComponents } = content;
  const { navigation } = page;
  const slots = landing.contentSlots?.contentSlot ?? [];
  const strip = slots.find(({ position }) => position?.toLowerCase().includes('subcategories'));

  const draw = (slot: CmsContentSlot) => {
    const data = slot.components?.component;
    if (slot !== strip) {
      return LandingComponents.getLandingComponentsWith(slot.position, data?.[0]?.typeCode, data, navigation, page);
    }
    return hasSubcategories && <SubcategoryStrip slot={slot} fetched={components} onPress={onPressSubcategory} />;
  };
  const banners = (kind: CustomKoltComponentType) => (
    <MiddlewareBanners components={pageComponents} kind={kind} navigation={navigation} />
  );
  return (
    <View style={styles.blocks}>
      {banners('HeroBanner')}
      {slots.map((slot, at) => (
        <Fragment key={slot.slotId ?? at}>
          {draw(slot)}
          {at === 0 && banners('SlotBanner1')}
          {at === 1 && banners('SlotBanner2')}
        </Fragment>
      ))}
      {slots.length < 1 && banners('SlotBanner1')}
      {slots.length < 2 && banners('SlotBanner2')}
      {banners('SlotBanner3AndMore')}
    </View>
  );
}

const styles = StyleSheet.create({ blocks: { gap: Theme.zeplinSize(10), paddingBottom: Theme.zeplinSize(16) } });
