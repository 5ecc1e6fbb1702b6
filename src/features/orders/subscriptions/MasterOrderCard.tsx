import { useState } from 'react';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { useServerNow } from '@/config/use-server-now';
import { NavigationService } from '@/navigation/navigation-service';
import type { MasterOrder } from '@/records/purchases';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { ProductUtils } from '@/rules/product/product-utils';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { LabelValueRow } from '@/ui/layout/LabelValueRow';
import { CustomText } from '@/ui/text/CustomText';
import { StatusMark, statusLabel } from '../OrderStatus';
import { MasterOrderDetails } from './MasterOrderDetails';
import { isCancelled, isToCome, nextToLeave } from './next-shipment';
import { SubscribedProduct } from './SubscribedProduct';

/** A subscription with the day of its next shipment. It expands to its deliveries. */
export function MasterOrderCard({ order }: { order: MasterOrder }) {
  const [isOpen, setIsOpen] = useState(false);
  const product = order.orderEntry?.product;
  const hasEnded = isCancelled(order);
  const now = useServerNow();
  const next = nextToLeave(order, now);
  const day = isToCome(next?.captureDate, now) && formatDate(next?.captureDate);
  const { frequency: count = '' } = order;
  const runsFor = `${I18n.translate('subscription_Instances')} ${count} ${I18n.translate('subscription_month', { count })}`;

  function openProduct(): void {
    if (!product?.code) return;
    const variantCode = product.defaultVariantCode ?? product.code;
    NavigationService.navigate('ProductDetailPage', { productCode: product.code, variantCode });
  }

  return (
    <Card testID="subscription">
      <SubscribedProduct
        picture={ProductUtils.getPDPProductCoverImage(product)}
        name={[product?.ovraBrandName, product?.name].filter(Boolean).join(' ')}
        onPress={openProduct}
      >
        {hasEnded ? (
          <StatusMark text={statusLabel('CANCELLED')} color={Order.getOrderStatusColor(undefined, 'CANCELLED')} />
        ) : (
          <CustomText variant="caption" color="textSecondary">
            {runsFor}
          </CustomText>
        )}
      </SubscribedProduct>
      <LabelValueRow isStrong label={I18n.translate('subscription_total')} value={order.totalPrice?.formattedValue} />
      <LabelValueRow
        isStrong
        label={I18n.translate('subscription_next_ship')}
        value={day || (next ? statusLabel('WAITING') : '-')}
      />
      <Button
        isSmall
        kind="secondary"
        label={I18n.translate(isOpen ? 'subscription_hide' : 'subscription_detail')}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && <MasterOrderDetails order={order} />}
    </Card>
  );
}
