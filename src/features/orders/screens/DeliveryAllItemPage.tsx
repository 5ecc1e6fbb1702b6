import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { orderAllows } from '@/rules/kinds';
import { Screen } from '@/ui/layout/Screen';
import { ConsignmentDataModule } from '../deliveries/ConsignmentDataModule';
import { useOrder } from '../use-order';

/** Every line of a delivery that is too long for its order's page. */
export default function DeliveryAllItemPage({ route: { params } }: ScreenProps<'DeliveryAllItemPage'>) {
  const load = useOrder(params.orderDetailsData.code, params.orderDetailsData);
  return (
    <Screen
      title={I18n.translate('orderHistory_allItem_title_allItem')}
      testID="order-all-items"
      ground="page"
      isPadded
      load={load}
      button={
        orderAllows(load.data, 'orderAgain')
          ? {
              label: I18n.translate('orderHistory_allItem_buttom_reorder'),
              onPress: () => NavigationService.navigate('my_account_estory_reorder', params),
            }
          : undefined
      }
    >
      {(order) => <ConsignmentDataModule {...params} orderDetailsData={order} showAllItem />}
    </Screen>
  );
}
