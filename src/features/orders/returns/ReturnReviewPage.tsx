import { asList } from '@/basics/as-list';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { OrderRecord, ReturnReview } from '@/records/order';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { Card } from '@/ui/layout/Card';
import { LabelValueRow } from '@/ui/layout/LabelValueRow';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { OrderDeliveryProductModule } from '../line/OrderDeliveryProductModule';
import { StatusMark, statusLabel } from '../OrderStatus';
import { loadReturnReview } from './requests';
import { RETURNED_UNITS } from './returnable-lines';

const label = (name: string) => I18n.translate(`orderHistory_detail_label_return_${name}_title`);

function addressOf({ returnAddress: at, order }: ReturnReview = {}): string | undefined {
  if (!at) return order?.deliveryAddress?.addressLine1;
  return [at.displayAddress1, at.displayAddress2, at.displayAddress3, at.displayAddress4].filter(Boolean).join(' ');
}

/** A return request that has been sent. */
export function ReturnReviewPage({ order, entryNumber }: { order: OrderRecord; entryNumber?: number }) {
  const load = useLoad(() => loadReturnReview(order, entryNumber));
  const { status, review, reason } = load.data ?? {};
  const entries = asList(review?.returnEntries).flatMap(({ orderEntry }) =>
    orderEntry?.product?.code ? [orderEntry] : [],
  );
  return (
    <Screen
      title={I18n.translate('orderHistory_return_title_return')}
      testID="order-return"
      ground="page"
      isPadded
      load={load}
    >
      {entries.map((entry) => (
        <Card key={entry.entryNumber ?? entry.product?.code}>
          <OrderDeliveryProductModule item={entry} quantity={RETURNED_UNITS} orderDetailsData={order} isReorder />
        </Card>
      ))}
      <Card>
        {status && <StatusMark text={statusLabel(status)} color={Order.getOrderStatusColor(order)} />}
        <LabelValueRow
          label={label('type')}
          value={review?.returnType && MessageCatalogue.getMessage('returnForm.paymentMethodTitle.value')}
        />
        <LabelValueRow label={label('payment_method')} value={order.paymentMode?.name} />
        <LabelValueRow label={label('reason')} value={reason} />
        <LabelValueRow isPrivate label={label('comment')} value={review?.comment} />
        <LabelValueRow isPrivate label={label('address')} value={addressOf(review)} />
      </Card>
    </Screen>
  );
}
