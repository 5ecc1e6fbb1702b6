import type { OrderRecord } from '@/records/order';
import { DeliveryDataModule } from './DeliveryDataModule';
import { type DeliveryScope, deliveriesOf } from './deliveries';
import { PrescriptionDataModule } from './PrescriptionDataModule';

interface Props extends DeliveryScope {
  orderDetailsData: OrderRecord;
  showAllItem?: boolean;
  isTrackLayout?: boolean;
}

/** The deliveries of an order, a card each. */
export function ConsignmentDataModule({ orderDetailsData: order, consignment, isSDD, ...layout }: Props) {
  const deliveries = deliveriesOf(order, { consignment, isSDD });
  // The pictures belong to the whole order, so they show once, and until it is packed.
  const prescribed = deliveries.find(
    ({ kind, consignment: shipment, lines }) =>
      kind === 'own' && !shipment && lines.some(({ entry }) => entry.product?.ovraPrescription),
  );
  return deliveries.map((delivery) => (
    <DeliveryDataModule key={delivery.key} order={order} delivery={delivery} {...layout}>
      {delivery === prescribed && !layout.isTrackLayout && <PrescriptionDataModule order={order} />}
    </DeliveryDataModule>
  ));
}
