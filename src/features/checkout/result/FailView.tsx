import { I18n } from '@/config/language/i18n';
import { loadOrder } from '@/flows/load-order';
import { PageImages } from '@/ui/pictures/page-images';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { ResultHeading } from './ResultHeading';

const phoneWallets = ['Apple Pay', 'Android Pay', 'Google Pay'];

/** A phone's wallet lists the attempt anyway, so the shopper gets a reference for questions about it. */
export function FailView({ orderNumber }: { orderNumber?: string }) {
  const { data: order } = useLoad(async () => (orderNumber ? loadOrder(orderNumber) : undefined));
  return (
    <ResultHeading
      isAlone
      picture={PageImages.checkout_fail_top()}
      title={I18n.translate('checkout_thankyou_label_failHeader')}
      text={I18n.translate('checkout_thankyou_label_failDesc')}
    >
      {!!order?.payId && phoneWallets.includes(order.paymentMode?.name ?? '') && (
        <>
          <CustomText variant="caption" color="textMuted">
            {I18n.translate('checkout_payment_reference_id')}
          </CustomText>
          <CustomText variant="bodyStrong" selectable>
            {order.payId}
          </CustomText>
        </>
      )}
    </ResultHeading>
  );
}
