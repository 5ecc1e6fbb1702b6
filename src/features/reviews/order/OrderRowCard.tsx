/*
 * Draws one row of an order in one of three states. A row with a review shows it and links to the
 * product; one without shows either the editor or an invitation to write. The card keeps no state
 * itself: isOpen and the draft come from its parent, and a press on the invitation only calls
 * onOpen.
 */
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Rating } from '@/ui/inputs/Rating';
import { Card } from '@/ui/layout/Card';
import { CustomText } from '@/ui/text/CustomText';
import { type DraftProps, ReviewFields } from '../editor/ReviewFields';
import { ProductLine } from '../ProductLine';
import type { OrderRow } from './order-rows';

interface Props extends DraftProps {
  row: OrderRow;
  isOpen: boolean;
  onOpen(): void;
}

/** A product of the order: with its review, with the editor, or still to be reviewed. */
export function OrderRowCard({ row: { product, review }, isOpen, onOpen, ...fields }: Props) {
  // The review is checked before isOpen, so a row whose review has arrived shows it even if the
  // parent still marks the row as open.
  if (review) {
    const open = () => NavigationService.push('ProductDetailPage', { productCode: product?.code ?? '' });
    return (
      <CustomTouchableOpacity role="link" onPress={open}>
        <Card>
          <ProductLine product={product} detail={formatDate(review.date, 'dateTime')}>
            <Rating number={review.rating ?? 0} size={16} />
          </ProductLine>
          {!!review.comment && <CustomText variant="body">{review.comment}</CustomText>}
        </Card>
      </CustomTouchableOpacity>
    );
  }
  // The open card is not pressable as a whole, which leaves touches to the fields inside it.
  if (isOpen) {
    return (
      <Card>
        <ProductLine product={product} />
        <ReviewFields {...fields} hasKeywords />
      </Card>
    );
  }
  return (
    <CustomTouchableOpacity onPress={() => onOpen()}>
      <Card>
        <ProductLine product={product}>
          <CustomText variant="captionStrong" color="accent">
            {I18n.translate('pdp_reviews_button_writeReview')}
          </CustomText>
        </ProductLine>
      </Card>
    </CustomTouchableOpacity>
  );
}
