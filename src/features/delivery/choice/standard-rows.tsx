/*
 * Draws the two kinds of cards in the standard delivery choice: one for a saved address, one for a
 * delivery option. Neither changes the cart itself; presses go to the callbacks from the parent,
 * which also decides what is selected. Both share one set of styles, in which a coloured border
 * marks the current choice.
 */
import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { addressName, shouldShowUpdateReminder, UpdateReminder } from '@/features/address-book';
import { UXCam } from '@/platform/uxcam';
import type { MemberAddress } from '@/records/address';
import type { CartWsDTO, ZoneDeliveryModeValue } from '@/records/cart';
import { getAddressDisplay } from '@/rules/bag/addresses';
import { lower } from '@/rules/bag/amounts';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import { getDeliveryMethodIcon } from '@/rules/bag/delivery-pictures';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { MethodRow, RowNote } from './MethodRow';
import { optionName, optionReminder } from './option-texts';

interface AddressProps {
  address: MemberAddress;
  isSelected: boolean;
  onPress(): void;
  onEdit(): void;
}

/**
 * The radio and the edit button are siblings, so pressing edit does not select the address. The
 * address text is built from a copy with the floor cleared, and the whole card is hidden from
 * UXCam recordings.
 */
export function AddressCard({ address, isSelected, onPress, onEdit }: AddressProps) {
  const language = useAppSelector((state) => state.store.language);
  // The hook has to stay the first operand: after the "&&" it would be skipped for some addresses,
  // and React needs the same hooks in each render.
  const isFast = useAppSelector(CartSelectors.showFD) && address.isHomeExpressDeliverySupported;
  // The reminder takes the place of the express line, so an outdated address does not advertise
  // fast delivery even when it supports it.
  const isOutdated = shouldShowUpdateReminder(BuConfigFlags.smartAddressEnabled(), address.showUpdateReminder);
  return (
    <View ref={UXCam.occludeSensitiveView} style={[styles.card, styles.address, isSelected && styles.framed]}>
      <CustomTouchableOpacity role="radio" aria-checked={isSelected} onPress={onPress} style={styles.choice}>
        <AppImage
          source={isSelected ? Images.cart_product_select_() : Images.cart_product_select()}
          style={styles.mark}
        />
        <View style={styles.texts}>
          <View style={styles.line}>
            {address.isDefaultShippingAddress && (
              <Tag tone="outline" text={I18n.translate('checkout_addressBook_label_default')} />
            )}
            <CustomText variant="bodyStrong" style={styles.name}>
              {addressName(address, language)}
            </CustomText>
          </View>
          <CustomText variant="body" color="textSecondary">
            {getAddressDisplay({ ...address, floor: undefined }, true, BuConfigFlags.shouldShowMobilePrefix())}
          </CustomText>
          {isOutdated ? (
            <UpdateReminder />
          ) : (
            isFast && (
              <CustomText variant="caption" color="accent">
                {MessageCatalogue.getMessage('CHECKOUT_FAST_DELIVERY_DESC')}
              </CustomText>
            )
          )}
        </View>
      </CustomTouchableOpacity>
      <Button isSmall kind="plain" label={I18n.translate('general_edit')} onPress={onEdit} style={styles.edit} />
    </View>
  );
}

interface OptionProps {
  option: ZoneDeliveryModeValue;
  cart: CartWsDTO;
  /** The cart uses this option, and no address row represents it. */
  isCurrent: boolean;
  /**
   * Called for a press anywhere on the row, also when the option is already the current one.
   */
  onPress(): void;
}

/**
 * The frame and the "selected" line follow different tests. The frame looks at this option's code,
 * so "HomeDelivery" stays unframed even when current; the line looks at the delivery class of the
 * cart and is left out for "HD". Both need `isCurrent`.
 */
export function OptionCard({ option, cart, isCurrent, onPress }: OptionProps) {
  // May be undefined, in which case the icon helper gets undefined too.
  const code = option.deliveryMode?.code;
  return (
    <View style={[styles.card, isCurrent && !lower(code).includes('homedelivery') && styles.framed]}>
      <MethodRow icon={Images[getDeliveryMethodIcon(code)]()} iconSize={32} name={optionName(option)} onPress={onPress}>
        <RowNote text={optionReminder(option)} />
        {isCurrent && getCurrentDeliveryMode(cart) !== 'HD' && (
          <View style={styles.line}>
            <AppImage source={Images.standard_delivery_selected()} style={styles.badge} />
            <CustomText variant="captionStrong" color="action">
              {I18n.translate('mybag_standardDelivery_selected_label')}
            </CustomText>
          </View>
        )}
      </MethodRow>
    </View>
  );
}

/**
 * Cards always have a border of 2, in the surface colour until `framed` recolours it, so selecting
 * one does not shift the layout. For that, `framed` must come after `card` in the style arrays.
 * The name may shrink, which lets a long one wrap beside the default tag.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: Spacing.rounded.small,
    borderWidth: 2,
    borderColor: Palette.surface,
    backgroundColor: Palette.surface,
  },
  framed: { borderColor: Palette.action },
  address: { flexDirection: 'row', alignItems: 'flex-start' },
  choice: { flex: 1, flexDirection: 'row', padding: Spacing.base, paddingRight: 0, gap: Spacing.small },
  mark: { width: 20, height: 20, marginHorizontal: 6 },
  texts: { flex: 1, gap: Spacing.tiny },
  name: { flexShrink: 1, minWidth: 0 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.smaller },
  edit: { margin: Spacing.smaller },
  badge: { width: 14, height: 14 },
});
