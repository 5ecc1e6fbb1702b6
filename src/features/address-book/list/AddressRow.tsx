import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { MemberAddress } from '@/records/address';
import { getAddressDisplay } from '@/rules/bag/addresses';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { IconButton } from '@/ui/buttons/IconButton';
import { SwipeRow } from '@/ui/gestures/SwipeRow';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { addressName } from './address-name';
import { shouldShowUpdateReminder, UpdateReminder } from './UpdateReminder';

interface Props {
  address: MemberAddress;
  onEdit(): void;
  onMakeDefault(): void;
  onDelete(): void;
}

export function AddressRow({ address, onEdit, onMakeDefault, onDelete }: Props) {
  const name = useAppSelector((state) => addressName(address, state.store.language));
  const isDefault = Boolean(address.isDefaultShippingAddress);
  // Several addresses may have the same recipient, so the controls are named by the street.
  const about = (key: string) => [I18n.translate(key), address.displayAddress1].filter(Boolean).join(', ');
  const defaultKey = isDefault ? 'address_default_address' : 'address_default_address_set';
  const swipeToDelete = {
    label: I18n.translate('address_page_delete'),
    icon: Images.delete_address_button(),
    backgroundColor: Palette.error,
    onPress: onDelete,
  };

  return (
    <View testID="address-row" style={styles.card}>
      <SwipeRow actions={isDefault ? [] : [swipeToDelete]} margins={2 * Spacing.base}>
        <View style={styles.line}>
          {isDefault && <Tag tone="outline" text={I18n.translate('checkout_addressBook_label_default')} />}
          <CustomText
            variant="bodyStrong"
            style={styles.fills}
            {...TestIds.testID(TestIds.addressBookTextAddressTitle)}
          >
            {name}
          </CustomText>
          <IconButton
            icon={Images.delete_address_button()}
            label={about('address_page_delete')}
            tintColor={Palette.textSecondary}
            onPress={onDelete}
          />
        </View>
        <View style={styles.texts}>
          <CustomText variant="body" color="textSecondary" {...TestIds.testID(TestIds.addressBookTextAddress)}>
            {getAddressDisplay({ ...address, floor: undefined }, true, BuConfigFlags.shouldShowMobilePrefix())}
          </CustomText>
          {shouldShowUpdateReminder(BuConfigFlags.smartAddressEnabled(), address.showUpdateReminder) && (
            <UpdateReminder />
          )}
        </View>
        <View style={[styles.line, styles.foot]} {...TestIds.testID(TestIds.addressBookViewDefaultAddress)}>
          <CustomTouchableOpacity
            {...TestIds.testID(TestIds.addressBookBtnDefaultAddress)}
            role="radio"
            aria-checked={isDefault}
            aria-label={about(defaultKey)}
            onPress={onMakeDefault}
            style={styles.selector}
          >
            <AppImage
              source={isDefault ? Images.cart_product_select_() : Images.cart_product_select()}
              style={styles.mark}
            />
            <CustomText variant="body" style={styles.fills}>
              {I18n.translate(defaultKey)}
            </CustomText>
          </CustomTouchableOpacity>
          <CustomTouchableOpacity
            {...TestIds.testID(TestIds.addressBookBtnEdit)}
            aria-label={about('general_edit')}
            onPress={onEdit}
            style={styles.edit}
          >
            <CustomText variant="bodyStrong" color="accent">
              {I18n.translate('general_edit')}
            </CustomText>
          </CustomTouchableOpacity>
        </View>
      </SwipeRow>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: Spacing.rounded.small, backgroundColor: Palette.surface },
  line: {
    paddingLeft: Spacing.base,
    padding: Spacing.smallest,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
  },
  fills: { flex: 1, minWidth: 0 },
  texts: { paddingHorizontal: Spacing.base, paddingBottom: Spacing.small, gap: Spacing.smaller },
  foot: { borderTopWidth: 1, borderColor: Palette.divider },
  selector: { flex: 1, minHeight: Spacing.touch, flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  mark: { width: 23, height: 23 },
  edit: { minHeight: Spacing.touch, paddingHorizontal: Spacing.small, justifyContent: 'center' },
});
