import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { formatCount } from '@/rules/product/currency';
import { ProductUtils } from '@/rules/product/product-utils';
import { Rating } from '@/ui/inputs/Rating';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { openReviews, reviewCount } from './reviews';

/** The average rating, and a link to the reviews. */
export function PdpRatingModule({ page }: BlockProps) {
  const count = reviewCount(page);
  const rating = ProductUtils.getPDPRating(page.variant);
  const title = I18n.translate('pdp_label_review');
  return (
    <Block testID="pdp-rating" style={styles.block}>
      <SectionHeading title={title}>
        <ViewAllLink
          of={title}
          text={I18n.translate(count > 0 ? 'pdp_label_viewAll' : 'pdp_label_viewAll_none', { R1: count })}
          onPress={() => openReviews(page.variant)}
        />
      </SectionHeading>
      {count > 0 ? (
        <View style={styles.summary}>
          <CustomText variant="display" style={styles.average}>
            {formatCount(rating.toFixed(1))}
          </CustomText>
          <View style={styles.stars}>
            <CustomText variant="caption" color="textSecondary">
              {I18n.translate('pdp_reviews_label_customerReviews', { R1: count })}
            </CustomText>
            <Rating number={rating} size={Theme.zeplinSize(15)} />
          </View>
        </View>
      ) : (
        // Not reported until the reviews are loaded.
        page.data.pdpReviews && (
          <CustomText variant="body" color="textMuted">
            {I18n.translate('pdp_label_no_review')}
          </CustomText>
        )
      )}
    </Block>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.smaller },
  summary: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  average: { fontSize: 50, lineHeight: 60 },
  stars: { flex: 1, gap: 2 },
});
