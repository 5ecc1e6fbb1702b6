import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { SideScroll } from '@/ui/layout/SideScroll';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';
import { Tag } from '@/ui/text/Tag';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { flashSaleGradient } from '../price/flash-sale-gradient';
import { PdpFreeGiftModule } from './PdpFreeGiftModule';
import { promotionList } from './promotion-list';

/** The product's promotions as labels, its free gifts, and a link to the whole list. Hidden when it has none. */
export function PromotionModule({ page: { variant, promotions, setting } }: BlockProps) {
  const gifts = variant.ovraGiftOffers ?? [];
  const count = promotions.length + gifts.length;
  if (count === 0 && !setting.isFlashSale) return null;

  const title = I18n.translate('promotion_main_title');
  const labels = promotions.flatMap(({ tag }) => tag?.label || []);
  const tone = BuConfigFlags.isEnableMakeUpPlpLayout() ? 'outline' : 'softOffer';
  const openList = () =>
    NavigationService.push('PdpPromotionPage', {
      promotionData: promotionList(promotions, variant, setting.isFlashSale),
    });
  return (
    <Block testID="pdp-promotions" style={styles.block}>
      <SectionHeading title={title}>
        <ViewAllLink of={title} text={count > 0 ? `+${count}` : undefined} onPress={openList} />
      </SectionHeading>
      {(labels.length > 0 || setting.isFlashSale) && (
        <SideScroll style={styles.strip} contentContainerStyle={styles.tags}>
          {setting.isFlashSale && (
            <LinearGradient {...flashSaleGradient} style={styles.flashSale}>
              <Tag text={I18n.translate('flashsale_promotionTag')} tone="offer" style={styles.onGradient} />
            </LinearGradient>
          )}
          {labels.map((label, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: promotions may share a label
            <Tag key={at} text={label} tone={tone} style={styles.tag} />
          ))}
        </SideScroll>
      )}
      {BuConfigFlags.isEnablePDPFreeGift() && <PdpFreeGiftModule ovraGiftOffers={gifts} />}
    </Block>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.smaller },
  strip: { marginHorizontal: -Spacing.base },
  tags: { gap: Spacing.smaller, paddingHorizontal: Spacing.base },
  tag: { maxWidth: Theme.deviceWidth * 0.8 },
  flashSale: { borderRadius: Spacing.smallest },
  onGradient: { backgroundColor: 'transparent' },
});
