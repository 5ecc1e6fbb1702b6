import { useMemo, useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { orderAgain } from '../reorder/add-to-bag';
import { OrderLines } from '../reorder/OrderLines';
import { entriesToAdd, reorderOfferOf } from '../reorder/reorder-offer';
import { UnavailableNotice } from '../reorder/UnavailableNotice';
import { LineChooser } from '../selection/LineChooser';

/** The products of one order, to select and add to the bag again. */
export default function OrderHistoryReorderPage({ route, navigation }: ScreenProps<'my_account_estory_reorder'>) {
  const { orderDetailsData: order, consignment, isSDD } = route.params;
  const offer = useMemo(() => reorderOfferOf(order, { consignment, isSDD }), [order, consignment, isSDD]);
  const [selected, setSelected] = useState<string[]>([]);
  const [isAdding, setIsAdding] = useState(false);
  const entries = entriesToAdd(offer.groups, selected);

  const addToBag = useOneAtATime(async () => {
    setIsAdding(true);
    const isInBag = await orderAgain(order, entries);
    setIsAdding(false);
    if (isInBag && navigation.isFocused()) NavigationService.navigate('Main', { screen: 'Cart' });
  });

  return (
    <Screen
      title={I18n.translate('orderHistory_reorder_title_reorder')}
      testID="order-again"
      ground="page"
      isPadded
      button={{
        label: I18n.translate('orderHistory_reorder_buttom_addToBag', { R1: String(entries.length) }),
        disabled: entries.length === 0,
        isBusy: isAdding,
        onPress: addToBag,
      }}
    >
      <UnavailableNotice order={order} offer={offer} />
      {offer.groups.length > 0 && (
        <>
          <CustomText {...TestIds.testID(TestIds.textFavourite)} variant="body" color="textSecondary">
            {I18n.translate('orderHistory_reorder_label_desc')}
          </CustomText>
          <LineChooser order={order} groups={offer.groups} selected={selected} onChange={setSelected} />
        </>
      )}
      {offer.subscriptions.length > 0 && (
        <Card title={I18n.translate('orderHistory_reorder_label_subscriptions')}>
          <CustomText variant="body" color="textSecondary">
            {I18n.translate('orderHistory_reorder_label_choosePlan')}
          </CustomText>
          <OrderLines order={order} lines={offer.subscriptions} />
        </Card>
      )}
    </Screen>
  );
}
