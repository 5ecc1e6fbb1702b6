import { I18n } from '@/config/language/i18n';
import { loadOrder } from '@/flows/load-order';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { orderAllows } from '@/rules/kinds';
import { Screen } from '@/ui/layout/Screen';
import { useOnReturn } from '@/ui/layout/use-on-return';
import { useLoad } from '@/ui/states/page-load';
import { ConsignmentDataModule } from '../deliveries/ConsignmentDataModule';

/** Every line of a delivery that is too long for its order's page. */
export default function DeliveryAllItemPage({ route }: ScreenProps<'DeliveryAllItemPage'>) {
  const { orderDetailsData: given } = route.params;
  const load = useLoad(() => loadOrder(given.code), given.code, given);
  // A return may have been sent from the page that covered this one.
  useOnReturn(load.refresh);
  const params = { ...route.params, orderDetailsData: load.data ?? given };
  return (
    <Screen
      title={I18n.translate('orderHistory_allItem_title_allItem')}
      testID="order-all-items"
      ground="page"
      isPadded
      button={
        orderAllows(params.orderDetailsData, 'orderAgain')
          ? {
              label: I18n.translate('orderHistory_allItem_buttom_reorder'),
              onPress: () => NavigationService.navigate('my_account_estory_reorder', params),
            }
          : undefined
      }
    >
      <ConsignmentDataModule {...params} showAllItem />
    </Screen>
  );
}
