import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { DeepLink } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { ProductPromotion } from '@/records/product';
import { htmlToText } from '@/ui/html/html-blocks';
import { Screen } from '@/ui/layout/Screen';
import { HighlightTextWithAction } from '@/ui/text/HighlightTextWithAction';
import { Palette, Spacing, TextStyles } from '@/ui/tokens/design-tokens';
import { isFlashSaleEntry } from '../blocks/promotions/promotion-list';

function showMore(promotion: ProductPromotion, title: string) {
  const { promotionUrl, tag, code } = promotion;
  if (isFlashSaleEntry(promotion)) return DeepLink.receive(promotionUrl ?? '');
  const products = tag?.ovraTagCode ? { promotionTagCodes: tag.ovraTagCode } : { allPromotionCodes: code?.toString() };
  NavigationService.push('PlpPromotionPage', { title, ...products });
}

function PromotionRow({ promotion }: { promotion: ProductPromotion }) {
  const text = htmlToText(promotion.longDescription || promotion.description || promotion.title);
  const link = promotion.promotionUrl ? I18n.translate('pdp_promotion_button_showMore') : '';
  if (!text && !link) return null;
  return (
    <View role="listitem" style={styles.row}>
      <View style={styles.dot} />
      <View style={styles.text}>
        <HighlightTextWithAction
          textToHighlight={`${text} ${link}`.trim()}
          arrKeywordWithAction={link ? { [link]: () => showMore(promotion, text) } : undefined}
          textStyle={TextStyles.body}
        />
      </View>
    </View>
  );
}

/** All promotions of a product, with their full texts. */
export default function PdpPromotionPage({ route }: ScreenProps<'PdpPromotionPage'>) {
  const promotions = route.params?.promotionData ?? [];
  return (
    <Screen
      title={I18n.translate('pdp_promotion_title')}
      isPadded
      isEmpty={promotions.length === 0}
      empty={{ title: I18n.translate('pdp_promotion_empty') }}
    >
      <View role="list" style={styles.list}>
        {promotions.map((promotion, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a promotion is listed once for each of its gifts
          <PromotionRow key={at} promotion={promotion} />
        ))}
      </View>
    </Screen>
  );
}

const DOT = 6;
const styles = StyleSheet.create({
  list: { gap: Spacing.base },
  row: { flexDirection: 'row', gap: Spacing.small },
  dot: {
    width: DOT,
    height: DOT,
    marginTop: ((TextStyles.body.lineHeight ?? DOT) - DOT) / 2,
    borderRadius: DOT / 2,
    backgroundColor: Palette.border,
  },
  text: { flex: 1 },
});
