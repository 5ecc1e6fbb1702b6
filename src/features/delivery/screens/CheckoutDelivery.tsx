import { useState } from 'react';
import { AppEvents } from '@/alerts/app-events';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { useDeliveryChange } from '@/flows/use-delivery-change';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { lower } from '@/rules/bag/amounts';
import { isMacauCCEEnable } from '@/rules/bag/delivery-class';
import { getActiveDeliveryModeList } from '@/rules/bag/delivery-modes';
import { getTranslationDeliveryMethodDispaly } from '@/rules/bag/delivery-names';
import { filterZoneDeliveryMode, optionKey } from '@/rules/bag/delivery-options';
import { getDeliveryMethodIcon } from '@/rules/bag/delivery-pictures';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { PickerInput } from '@/ui/inputs/PickerInput';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { Images } from '@/ui/pictures/images';
import { deliverBy } from '../choice/deliver-to-address';
import { MethodRow } from '../choice/MethodRow';
import { cartsRow, countryOf, zoneOptions } from '../choice/method-rows';
import { useOfferedModes } from '../choice/use-offered-modes';

const report = (method = '', zone = '') =>
  InsiderTracker.sendEvent(InsiderStringKey.cartDeliveryView, {
    cart_delivery_method: method,
    cart_delivery_set_zone: zone,
  });

function FeesLink() {
  const page = useAppSelector((state) =>
    state.app.staticContentList?.find(({ key }) => key === 'Crossborder_DeliveryFee_URL'),
  );
  const open = () => page?.value && NavigationService.navigate('Webview', { url: page.value, title: page.title });
  return <Button kind="plain" label={I18n.translate('checkout_selectDelivery_btn_deliveryFee')} onPress={open} />;
}

/** The delivery methods as a plain list. The store or the address is chosen later, in the checkout. */
export default function CheckoutSelectDeliveryMethod({ route }: ScreenProps<'CheckoutDelivery'>) {
  const cart = useAppSelector(CartSelectors.getCartResponse);
  const expressStore = useAppSelector((state) => state.cart.isExpressMode && CartSelectors.getExpressStoreName(state));
  const { offered, load } = useOfferedModes();
  const change = useDeliveryChange();
  const [zoneCode, setZoneCode] = useState(cart.selectedZone?.code);
  const [chosenKey, setChosenKey] = useState<string>();

  const hasZonePicker = BuConfigFlags._getBuConfigList().CARTS?.SELECT_DELIVERY_MODE_DROPDOWN_ENABLE === true;
  const zones = zoneOptions(offered, isMacauCCEEnable());
  const zoneIndex = Math.max(
    0,
    zones.findIndex(({ id }) => id === zoneCode),
  );
  const active = getActiveDeliveryModeList(zones, zoneIndex);
  const rows = filterZoneDeliveryMode(active);
  const selected =
    rows.find((row) => optionKey(row) === chosenKey) ?? cartsRow(rows, cart, BuConfigFlags.isSFLockerEnable() === true);

  function chooseZone(code: string): void {
    setZoneCode(code);
    setChosenKey(undefined);
  }

  function apply(): void {
    if (!selected) return;
    const choice = {
      deliveryModeId: selected.deliveryMode?.code,
      zone: selected.zone?.code ?? '',
      orderCountry: countryOf(selected) ?? '',
      storeId: expressStore || undefined,
    };
    report(choice.deliveryModeId, choice.zone);
    change(
      async () => {
        await deliverBy(selected, choice, cart);
        AppEvents.emit('updateDeliveryOption', { refreshDeliveryOption: true });
        AppEvents.emit('updateCart');
      },
      // The checkout restarts for another delivery method.
      () => NavigationService.pop(route.params?.comeFrom === 'Checkout' ? 2 : 1),
    );
  }

  function goBack(): void {
    report(cart.deliveryMode?.code, cart.selectedZone?.code);
    NavigationService.goBack();
  }

  return (
    <Screen
      testID="delivery-choice"
      title={I18n.translate('checkout_delivery_method_title')}
      onBack={goBack}
      load={load}
      isEmpty={rows.length === 0 && !(hasZonePicker && zones.length > 1)}
      empty={{ title: I18n.translate('checkout_selectDelivery_label_none') }}
      ground="page"
      isPadded
      button={{ label: I18n.translate('checkout_eCoupon_button_apply'), disabled: !selected, onPress: apply }}
    >
      {hasZonePicker && (
        <Card>
          <PickerInput
            label={I18n.translate('mybag_deliverymode_drowdown_label_area')}
            data={zones}
            value={zones[zoneIndex]?.id}
            onChangeText={chooseZone}
          />
        </Card>
      )}
      <Card isList role="radiogroup">
        {rows.map((row) => (
          <MethodRow
            key={optionKey(row)}
            icon={Images[getDeliveryMethodIcon(row.deliveryMode?.code)]()}
            name={getTranslationDeliveryMethodDispaly(row)}
            isSelected={row === selected}
            onPress={() => setChosenKey(optionKey(row))}
          />
        ))}
      </Card>
      {lower(active[0]?.deliveryMode?.type).includes('xborder') && <FeesLink />}
    </Screen>
  );
}
