import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { UXCam } from '@/platform/uxcam';
import type { MemberAddress } from '@/records/address';
import { useAppSelector } from '@/store/use-app-selector';
import { Screen } from '@/ui/layout/Screen';
import { useOnReturn } from '@/ui/layout/use-on-return';
import { PageImages } from '@/ui/pictures/page-images';
import { useLoad } from '@/ui/states/page-load';
import { TestIds } from '@/ui/test-ids';
import { Spacing } from '@/ui/tokens/design-tokens';
import { openEditAddress, openNewAddress } from '../form/open-form';
import { AddressRow } from '../list/AddressRow';
import { deleteAddress, makeDefault } from '../list/book-changes';
import { loadAddresses } from '../requests';

function add(): void {
  FaEventLog.sendFAEventLog(FaEventName.ADD_NEW_ADDRESS, {});
  openNewAddress();
}

function edit(address: MemberAddress): void {
  FaEventLog.sendFAEventLog(FaEventName.DELIVERY_ADD_EDIT_ADDRESS, {});
  openEditAddress(address);
}

const mask = (view: View | null) => void UXCam.occludeSensitiveView(view);

/** The member's address book. It is rendered from the store, which the forms reload after a save. */
export default function AddressPage({ navigation }: ScreenProps<'AddressPage'>) {
  const load = useLoad(loadAddresses);
  // An address whose answer was lost may have been saved after the form was closed.
  useOnReturn(load.refresh);
  const addresses = useAppSelector((state) => state.address.addressList?.addresses) ?? [];

  // A member who opens an empty book wants to add an address.
  const addIfEmpty = useEffectEvent(() => addresses.length === 0 && navigation.isFocused() && add());
  useEffect(() => {
    if (load.status === 'ready') addIfEmpty();
  }, [load.status]);

  return (
    <Screen
      title={I18n.translate('address_title')}
      ground="page"
      isPadded
      load={load}
      onRefresh={load.refresh}
      isEmpty={addresses.length === 0}
      empty={{
        picture: PageImages.emptyAddressBook(),
        title: I18n.translate('address_empty_title'),
        text: I18n.translate('address_empty_text'),
      }}
      keepsFootWhenEmpty
      button={{
        label: I18n.translate('checkout_addressBook_label_newDeliveryAddress'),
        onPress: add,
        testId: TestIds.addressBookBtnNewAddress,
      }}
    >
      <View ref={mask} collapsable={false} style={styles.list}>
        {addresses.map((address) => (
          <AddressRow
            key={address.id}
            address={address}
            onEdit={() => edit(address)}
            onMakeDefault={() => makeDefault(address, load.refresh)}
            onDelete={() => deleteAddress(address, load.refresh)}
          />
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { gap: Spacing.small } });
