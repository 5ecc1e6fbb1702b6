import { I18n } from '@/config/language/i18n';
import { type RowProps, useCheckoutEvent } from '@/features/checkout';
import type { MemberAddress } from '@/records/address';
import { getCurrentDeliveryMode, isExpressDeliveryMethod } from '@/rules/bag/delivery-class';
import { getPickupStoreName } from '@/rules/bag/delivery-names';
import { StoreHelper } from '@/rules/stores/store-helper';
import { CartSelectors } from '@/store/cart-selectors';
import { storeState } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { AddressText } from '../address-list/AddressText';
import { RowButton } from '../RowButton';
import { changeHomeAddress, chooseConvenienceStore, choosePickupStore, filterPickupStores } from './presses';
import { useIncompleteAddress } from './use-incomplete-address';

// Both blocks only show what is on the cart: that is where the order will go.

type Props = RowProps & { icon: ImageSource };

const Prompt = ({ textKey }: { textKey: string }) => (
  <CustomText variant="bodyStrong" color="accent">
    {I18n.translate(textKey)}
  </CustomText>
);

export function HomeAddress({ page, icon }: Props) {
  const { deliveryAddress: address, deliveryMode } = page.cart;
  const incomplete = useIncompleteAddress(page.cart);
  const isDefaultInBook = useAppSelector(({ delivery }) =>
    delivery.deliveryAddressList?.addresses?.some((one) => one.id === address?.id && one.isDefaultShippingAddress),
  );
  const hasAddress = Boolean(address && Object.keys(address).length > 0);
  const change = () => changeHomeAddress(page, incomplete);
  useCheckoutEvent('addressWanted', change);
  return (
    <RowButton testID="delivery-address" icon={icon} onPress={change}>
      {address && hasAddress ? (
        <AddressText address={address} isDefault={address.defaultAddress || isDefaultInBook} />
      ) : (
        <>
          {incomplete && isExpressDeliveryMethod(deliveryMode) && <ExpressArea address={incomplete} />}
          <Prompt textKey={incomplete ? 'checkout_delivery_completeAddress' : 'checkout_main_label_createNewAddress'} />
        </>
      )}
    </RowButton>
  );
}

/** The chosen area, else the name that the home shows for it. */
function ExpressArea({ address }: { address: MemberAddress }) {
  const { data: displayName } = useLoad(() => CartSelectors.getExpressDisplayName(storeState()));
  const text = address.displayIncompleteAddress || displayName;
  return text ? <AddressText address={address} text={text} /> : null;
}

const prompts: Record<string, string> = {
  CC: 'checkout_delivery_chooseStore',
  cvs: 'checkout_delivery_chooseConvenienceStore',
};

export function PickupPlace({ page, icon }: Props) {
  const store = page.cart.pickupStore;
  const mode = getCurrentDeliveryMode(page.cart);
  const name = getPickupStoreName(store);
  const choose = mode === 'cvs' ? chooseConvenienceStore : choosePickupStore;
  return (
    <>
      <RowButton testID="delivery-store" icon={icon} onPress={() => choose(page)}>
        {name ? (
          <>
            <CustomText variant="bodyStrong">{name}</CustomText>
            <CustomText variant="body" color="textSecondary">
              {StoreHelper.getStoreFormattedAddress(store?.address)}
            </CustomText>
          </>
        ) : (
          <Prompt textKey={prompts[mode] ?? 'checkout_delivery_chooseLocker'} />
        )}
      </RowButton>
      {mode !== 'cvs' && (
        <Button
          isSmall
          kind="secondary"
          icon={Images.icon_store_filter()}
          label={I18n.translate('checkout_delivery_searchByArea')}
          onPress={() => filterPickupStores(page)}
        />
      )}
    </>
  );
}
