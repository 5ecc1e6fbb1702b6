/*
 * Draws a head with the default tag and the name, and below it the address or a text given in its
 * place. The name depends on the store's language, so a change of language draws it again.
 */
import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { addressName } from '@/features/address-book';
import type { MemberAddress } from '@/records/address';
import { getAddressDisplay } from '@/rules/bag/addresses';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  address: MemberAddress;
  isDefault?: boolean;
  /** Shown instead of the name, the phone and the lines. */
  text?: string;
}

/** An address with its name and phone, masked in session recordings. */
export function AddressText({ address, isDefault, text }: Props) {
  const language = useAppSelector((state) => state.store.language);
  // With a text the name is empty, so the head appears only for a default address. An empty text
  // counts as none, here and below.
  const name = text ? '' : addressName(address, language);
  return (
    <>
      {Boolean(isDefault || name) && (
        <View style={styles.head}>
          {isDefault && <Tag tone="outline" text={I18n.translate('checkout_main_label_default')} />}
          <CustomText variant="bodyStrong" shouldUxcamBlur style={styles.name}>
            {name}
          </CustomText>
        </View>
      )}
      <CustomText variant="body" color="textSecondary" shouldUxcamBlur>
        {text || getAddressDisplay(address, true, BuConfigFlags.shouldShowMobilePrefix())}
      </CustomText>
    </>
  );
}

/**
 * Shrinking with a minimum width of 0 lets a long name wrap inside the row instead of running past
 * its edge.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.smaller },
  name: { flexShrink: 1, minWidth: 0 },
});
