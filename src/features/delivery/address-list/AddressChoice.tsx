/*
 * Draws a saved address with a radio button, where it may be chosen, and an edit button beside it.
 * The verdict of expressAvailability arrives as props whose parts act separately: one decides on
 * the radio button, one fades the address and one names a message below it.
 */
import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { shouldShowUpdateReminder, UpdateReminder } from '@/features/address-book';
import type { MemberAddress } from '@/records/address';
import { Button } from '@/ui/buttons/Button';
import { RadioButton } from '@/ui/inputs/RadioButton';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { AddressText } from './AddressText';
import type { expressAvailability } from './express-rules';

/**
 * Takes the verdict's fields from the rule itself, so a field added there is required here as
 * well.
 */
interface Props extends ReturnType<typeof expressAvailability> {
  address: MemberAddress;
  isSelected: boolean;
  onSelect(): void;
  onEdit(): void;
}

/** One address of the checkout's list. One that cannot be selected can still be edited. */
export function AddressChoice({ address, isSelected, isSelectable, isDimmed, hint, onSelect, onEdit }: Props) {
  // The reminder to update an address comes before the hint: if both apply, only the reminder is
  // shown.
  const needsUpdate = shouldShowUpdateReminder(
    Boolean(BuConfigFlags.smartAddressEnabled()),
    address.showUpdateReminder,
  );
  // Being dimmed is not enough: in a market without express, an address that supports it is dimmed
  // too, but gets no such text. A support flag that is not set does not count as false.
  const isOutOfReach = isDimmed && address.isHomeExpressDeliverySupported === false;
  // Both branches below use these texts. The line about the reach stands outside the dimmed view,
  // so it stays fully legible.
  const texts = (
    <View style={styles.texts}>
      <View style={[styles.address, isDimmed && styles.dimmed]}>
        <AddressText address={address} isDefault={address.defaultAddress || address.isDefaultShippingAddress} />
        {needsUpdate && <UpdateReminder />}
        {!needsUpdate && hint && (
          <CustomText variant="caption" color="accent">
            {MessageCatalogue.getMessage(hint)}
          </CustomText>
        )}
      </View>
      {isOutOfReach && <CustomText variant="caption">{I18n.translate('checkout_option_expressOutOfReach')}</CustomText>}
    </View>
  );
  // An address that cannot be chosen gets a plain view without a role or a press, with an empty
  // space 20 wide where the mark would be.
  return (
    <View testID="address-choice" style={styles.line}>
      {isSelectable ? (
        <RadioButton role="radio" isSelected={isSelected} onPress={onSelect} otherView={texts} style={styles.choice} />
      ) : (
        <View style={styles.choice}>
          <View style={styles.noMark} />
          {texts}
        </View>
      )}
      <Button isSmall kind="plain" label={I18n.translate('checkout_addressBook_button_edit')} onPress={onEdit} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { padding: Spacing.base, paddingRight: Spacing.smallest, flexDirection: 'row', alignItems: 'center' },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  noMark: { width: 20 },
  texts: { flex: 1, gap: 2 },
  address: { gap: 2 },
  dimmed: { opacity: 0.45 },
});
