import { useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { openEditAddress, openNewAddress } from '@/features/address-book';
import { showFailure } from '@/flows/show-failure';
import type { ScreenProps } from '@/navigation/routes';
import type { MemberAddress } from '@/records/address';
import { isExpressDeliveryMethod } from '@/rules/bag/delivery-class';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { storeState } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import { underOverlay } from '@/store/under-overlay';
import { useAppSelector } from '@/store/use-app-selector';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { Screen } from '@/ui/layout/Screen';
import { useOnReturn } from '@/ui/layout/use-on-return';
import { Images } from '@/ui/pictures/images';
import { useLoad } from '@/ui/states/page-load';
import { AddressChoice } from '../address-list/AddressChoice';
import { formsOf } from '../address-list/address-forms';
import { type ExpressSituation, expressAvailability } from '../address-list/express-rules';
import { loadAddresses, putAddressOnCart } from '../address-list/requests';

function situationOf(state: RootState): ExpressSituation {
  const cart = CartSelectors.getCartResponse(state);
  return {
    isExpressDelivery: isExpressDeliveryMethod(cart.deliveryMode),
    isExpressMode: state.cart.isExpressMode,
    showFD: CartSelectors.showFD(state),
    regionSupportExpress: CartSelectors.regionSupportExpress(state),
    market: state.store.region,
    orderCountry: cart.orderCountry?.isocode,
  };
}

/** Stock is reserved at the store that serves the address. If that fails, the checkout notices. */
const moveReservation = () =>
  ask((done, failed) => CartActions.postUpdateStockInCart({ action: 'setDeliveryAddress' }, done, failed)).catch(
    () => undefined,
  );

/** The member's addresses, of which one becomes the cart's delivery or billing address. */
export default function CheckoutAddressList({ route: { params }, navigation }: ScreenProps<'CheckoutAddressList'>) {
  const isBilling = params?.isBillingAddress ?? false;
  const situation = useAppSelector(situationOf, shallowEqual);
  const idOnCart = useAppSelector(
    (state) => CartSelectors.getCartResponse(state)[isBilling ? 'paymentAddress' : 'deliveryAddress']?.id,
  );
  const [chosenId, setChosenId] = useState<string>();
  const visit = useRef({ isNewAddress: false, hasReturned: false, isSending: false }).current;
  const load = useLoad(async () => {
    const stored = storeState().delivery.deliveryAddressList?.addresses;
    return params?.skipGetAddress && stored && !visit.hasReturned ? stored : loadAddresses();
  });
  // An address may have been saved or changed on the page that covered this one.
  useOnReturn(() => {
    visit.hasReturned = true;
    void load.refresh();
  });
  const addresses = load.data ?? [];
  // A bill can go anywhere.
  const isExpressDelivery = situation.isExpressDelivery && !isBilling;
  const availabilityOf = (address: MemberAddress) => expressAvailability(address, { ...situation, isExpressDelivery });
  const selected = addresses.find(
    (address) => address.id === (chosenId ?? idOnCart) && availabilityOf(address).isSelectable,
  );

  const forms = formsOf(params);
  const onAddAddressSuccess = () => {
    visit.isNewAddress = true;
    // The cart's address is selected again, if it has one.
    if (idOnCart) setChosenId(undefined);
  };
  const add = () => {
    FaEventLog.sendFAEventLog(FaEventName.ADD_NEW_ADDRESS);
    openNewAddress({ formId: forms.create, comeFrom: params?.comeFrom, onAddAddressSuccess });
  };

  async function choose(id: string) {
    await putAddressOnCart(id, isBilling);
    // The billing address does not affect the delivery speed, and neither does the address that the cart had before.
    if (!isBilling && (visit.isNewAddress || id !== idOnCart)) params?.setRefreshDeliveryOption?.(true);
    const event = situation.isExpressMode ? FaEventName.CHECKOUT_ADDRESS_EXPRESS : FaEventName.CHECKOUT_ADDRESS;
    FaEventLog.sendFAEventLog(event, { new_address: String(visit.isNewAddress) });
    if (situation.isExpressMode && BuConfigFlags.isEnableStockReserved()) await moveReservation();
  }

  async function next() {
    const { id } = selected ?? {};
    if (!id || visit.isSending) return;
    visit.isSending = true;
    try {
      await underOverlay(() => choose(id), { skipWaiting: true });
    } catch (error) {
      showFailure(error);
      return;
    } finally {
      visit.isSending = false;
    }
    if (navigation.isFocused()) navigation.goBack();
  }

  const title = I18n.translate('checkout_addressBook_title');
  return (
    <Screen
      testID="checkout-address-list"
      title={title}
      ground="page"
      isPadded
      load={load}
      button={{ label: I18n.translate('checkout_addressBook_button_next'), disabled: !selected, onPress: next }}
    >
      <Card isList role="radiogroup" aria-label={title}>
        {addresses.map((address) => (
          <AddressChoice
            key={address.id}
            address={address}
            {...availabilityOf(address)}
            isSelected={address === selected}
            onSelect={() => setChosenId(address.id)}
            onEdit={() => openEditAddress(address, { ...forms.edit, onAddAddressSuccess })}
          />
        ))}
      </Card>
      <Card isList>
        <ListRow
          icon={Images.button_add()}
          title={I18n.translate('checkout_addressBook_label_newDeliveryAddress')}
          onPress={add}
        />
      </Card>
    </Screen>
  );
}
