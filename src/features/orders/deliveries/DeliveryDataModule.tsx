import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { OrderRecord } from '@/records/order';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { Divider } from '@/ui/layout/Divider';
import { ListRow } from '@/ui/layout/ListRow';
import { OrderHistoryImages } from '@/ui/pictures/orders';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { OrderDeliveryProductModule } from '../line/OrderDeliveryProductModule';
import { openEnquiry } from '../open-enquiry';
import { DeliveryHeader } from './DeliveryHeader';
import type { Delivery, DeliveryLine } from './deliveries';
import { deliveryNumberOf } from './delivery-facts';

const FIRST_LINES = 10;

interface Props {
  order: OrderRecord;
  delivery: Delivery;
  /** Without it a long delivery shows its first lines and a link to all. */
  showAllItem?: boolean;
  /** Leaves out the parcel's number and the enquiry of each line. */
  isTrackLayout?: boolean;
  children?: ReactNode;
}

function DeliveryNumberRow({ order, delivery, line }: Props & { line: DeliveryLine }) {
  const { product } = line.entry;
  const [label, number] = deliveryNumberOf(delivery, line) ?? [];
  const enquire = I18n.translate('orderHistory_detail_button_enquiry');
  return (
    <View style={styles.numberRow}>
      {/* Two texts side by side: on phones, tests don't find a text inside another. */}
      <View style={styles.number}>
        {number && (
          <>
            <CustomText {...TestIds.testID(TestIds.textTrackingLabel)} variant="caption" color="textMuted">
              {label}
            </CustomText>
            <CustomText {...TestIds.testID(TestIds.textTrackingNumber)} variant="caption" color="textMuted" selectable>
              {number}
            </CustomText>
          </>
        )}
      </View>
      <Button
        isSmall
        kind="plain"
        icon={OrderHistoryImages.ic_enquiry()}
        label={enquire}
        aria-label={[enquire, product?.name].filter(Boolean).join(', ')}
        testId={TestIds.buttonEnquiry}
        onPress={() =>
          openEnquiry({ orderDetailsData: order, orderCode: order.code ?? '', preselectedProductCode: product?.code })
        }
      />
    </View>
  );
}

/** One delivery of an order with its lines. */
export function DeliveryDataModule({ order, delivery, showAllItem, isTrackLayout, children }: Props) {
  const { lines, consignment, kind } = delivery;
  const shown = showAllItem ? lines : lines.slice(0, FIRST_LINES);
  const openAll = () =>
    NavigationService.navigate('DeliveryAllItemPage', {
      orderDetailsData: order,
      consignment,
      isSDD: kind === 'supplier',
    });
  return (
    <Card testID="order-delivery">
      <DeliveryHeader order={order} delivery={delivery} />
      {shown.map((line, index) => (
        <Fragment key={line.entry.entryNumber ?? index}>
          <Divider />
          <View>
            <OrderDeliveryProductModule item={line.entry} quantity={line.quantity} orderDetailsData={order} />
            {!isTrackLayout && <DeliveryNumberRow order={order} delivery={delivery} line={line} />}
          </View>
        </Fragment>
      ))}
      {shown.length < lines.length && (
        <View>
          <Divider />
          <ListRow
            title={I18n.translate('orderHistory_allItem_title_allItem')}
            value={String(lines.length)}
            onPress={openAll}
            style={styles.allItems}
          />
        </View>
      )}
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  numberRow: {
    marginTop: Spacing.smallest,
    marginRight: -Spacing.smaller,
    marginBottom: -Spacing.smaller,
    flexDirection: 'row',
    alignItems: 'center',
  },
  number: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 2 },
  allItems: { marginBottom: -Spacing.base, paddingHorizontal: 0 },
});
