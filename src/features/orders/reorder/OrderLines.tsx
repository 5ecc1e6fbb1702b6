import type { OrderRecord } from '@/records/order';
import type { DeliveryLine } from '../deliveries/deliveries';
import { OrderDeliveryProductModule } from '../line/OrderDeliveryProductModule';

/** Products of an order that cannot simply be put into the bag again. */
export const OrderLines = ({ order, lines }: { order: OrderRecord; lines: DeliveryLine[] }) =>
  lines.map(({ entry, quantity }, index) => (
    <OrderDeliveryProductModule
      // biome-ignore lint/suspicious/noArrayIndexKey: a line may stand in two shipments, and the list never changes
      key={index}
      item={entry}
      quantity={quantity}
      orderDetailsData={order}
      isReorder
    />
  ));
