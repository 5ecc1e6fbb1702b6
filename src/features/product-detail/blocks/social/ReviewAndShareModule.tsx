import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getSocialProofMessaging } from '@/analytics/social-proof';
import { I18n } from '@/config/language/i18n';
import { shareProduct } from '@/flows/share-product';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { IconButton } from '@/ui/buttons/IconButton';
import { Rating } from '@/ui/inputs/Rating';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { openReviews, reviewCount } from './reviews';

/** Stars, reviews and sales in one line, and the share button. */
export function ReviewAndShareModule({ page }: BlockProps) {
  // The page requests it again on every return: an answer without the amount keeps the earlier one.
  const told = getSocialProofMessaging(page.extras.socialProofMessages);
  const [sold, setSold] = useState(told);
  if (told && told !== sold) setSold(told);
  const count = reviewCount(page);
  // No count is shown until the reviews have loaded.
  const isCounted = count > 0 || page.data.pdpReviews;

  return (
    <Block isJoined style={styles.block}>
      <CustomTouchableOpacity role="link" onPress={() => openReviews(page.variant)} style={styles.reviews}>
        <Rating number={ProductUtils.getPDPRating(page.variant)} size={Theme.zeplinSize(15)} />
        <CustomText variant="caption" color="accent">
          {isCounted && `${count} ${I18n.translate('pdp_label_customerReviews', { count })}`}
        </CustomText>
        {sold !== '' && (
          <CustomText variant="caption" color="textMuted" style={styles.sold}>
            {sold}
          </CustomText>
        )}
      </CustomTouchableOpacity>
      <IconButton
        icon={Images.share()}
        label={I18n.translate('pdp_button_share')}
        onPress={() => shareProduct(page.variant)}
      />
    </Block>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', alignItems: 'center', paddingBottom: Spacing.smallest, paddingRight: Spacing.smaller },
  reviews: {
    flex: 1,
    minHeight: Spacing.touch,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    columnGap: Spacing.smaller,
  },
  sold: { paddingLeft: Spacing.smaller, borderLeftWidth: 1, borderLeftColor: Palette.border },
});
