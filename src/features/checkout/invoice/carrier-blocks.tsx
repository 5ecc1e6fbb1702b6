/*
 * Renders the inputs that belong to the electronic kinds of invoice: kept with the member, on a
 * mobile barcode, on a certificate, or donated. The blocks read the draft from `form` and write to
 * it through `form.change`; the only state here is whether the further donation options are
 * unfolded. The ids shown must agree with `askedInputs` in the invoice rules, which decides what
 * is validated and sent. An input that is asked for there but not drawn here would block saving
 * with an error nobody sees.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { ChoiceRow } from '@/ui/inputs/RadioRows';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { type InvoiceForm, InvoiceInput } from './InvoiceInput';

type Props = { form: InvoiceForm };

const Note = ({ textKey }: { textKey: string }) => (
  <CustomText variant="caption" color="textMuted">
    {I18n.translate(textKey)}
  </CustomText>
);

export const MemberBlock = () => <Note textKey="checkout_receipt_einvocie_description" />;

/**
 * The barcode is typed twice, and the rule for `confirmPhoneCode` compares the two. The business
 * number may stay empty; otherwise it needs eight digits.
 */
export const MobileBarcodeBlock = ({ form }: Props) => (
  <>
    <InvoiceInput
      form={form}
      id="phoneCode"
      kind="code"
      labelKey="checkout_receipt_phone_barcode_input_label"
      hintKey="checkout_receipt_rule"
    />
    <InvoiceInput
      form={form}
      id="confirmPhoneCode"
      kind="code"
      labelKey="checkout_receipt_phone_barcode_confirm_input_label"
    />
    <InvoiceInput
      form={form}
      id="phoneBusinessCode"
      kind="digits"
      labelKey="checkout_receipt_phone_barcode_business_num_input_label"
    />
    <Note textKey="checkout_receipt_no_paper_invocie" />
  </>
);

/**
 * These ids differ from `myMOICACode` and its repetition in the donation block, so a certificate
 * typed here does not appear there.
 */
export const CertificateBlock = ({ form }: Props) => (
  <>
    <InvoiceInput
      form={form}
      id="MOICACode"
      kind="code"
      labelKey="checkout_receipt_citizen_dc_input_label"
      hintKey="checkout_receipt_rule"
    />
    <InvoiceInput
      form={form}
      id="confirmMOICACode"
      kind="code"
      labelKey="checkout_receipt_citizen_dc_confirm_input_label"
    />
  </>
);

/** A choice within a block, without the block's margins. */
const SubChoice = ({
  titleKey,
  ...choice
}: {
  titleKey: string;
  isChosen: boolean;
  isOneOfSeveral?: boolean;
  onPress(): void;
}) => (
  <View style={styles.subChoice}>
    <ChoiceRow {...choice} look="mark" row={{ display: I18n.translate(titleKey) }} />
  </View>
);

/**
 * `name` is the value stored as `donationRecord`. `key` is the row's title and also the stem of
 * its input labels, to which `_input_label` and `_confirm_input_label` are added. In `ids` the
 * code comes first and its repetition second, as the destructuring below expects.
 */
const records = [
  { name: 'mobile', key: 'checkout_receipt_donate_phone_barcode', ids: ['myPhoneCode', 'confirmMyPhoneCode'] },
  { name: 'certificate', key: 'checkout_receipt_donate_citizen_dc', ids: ['myMOICACode', 'confirmMyMOICACode'] },
] as const;

/**
 * Charity and record are independent choices: the charity is one of two, while the record may be
 * absent.
 */
export function DonationBlock({ form }: Props) {
  const { charity, donationRecord } = form.draft;
  // Needed only while the section is open without a chosen record. A stored record opens it
  // through `isOpen`.
  const [wantsMore, setWantsMore] = useState(false);
  // Whatever will be sent is never collapsed.
  const isOpen = wantsMore || donationRecord !== undefined;
  // Collapsing must also withdraw the record, or `isOpen` would stay true. With a stored 'mobile'
  // record, `wantsMore` is false and `isOpen` true: a press leaves `wantsMore` false, clears the
  // record and so closes the section. The typed codes remain in the draft.
  const toggle = () => {
    setWantsMore(!isOpen);
    form.change({ donationRecord: undefined });
  };
  return (
    <View>
      <SubChoice
        titleKey="checkout_receipt_cwlf"
        isChosen={charity === 'fixed'}
        onPress={() => form.change({ charity: 'fixed' })}
      />
      <SubChoice
        titleKey="checkout_receipt_other_charity"
        isChosen={charity === 'other'}
        onPress={() => form.change({ charity: 'other' })}
      />
      {charity === 'other' && (
        <InvoiceInput form={form} id="loveCode" kind="digits" labelKey="checkout_receipt_charity_code_input_label" />
      )}
      <CustomTouchableOpacity aria-expanded={isOpen} onPress={toggle} style={styles.more}>
        <CustomText variant="body" color="accent" style={styles.grows}>
          {I18n.translate('checkout_receipt_more')}
        </CustomText>
        <AppImage
          source={isOpen ? Images.icon_arrow_up_black() : Images.icon_arrow_down_black()}
          style={styles.arrow}
        />
      </CustomTouchableOpacity>
      {isOpen &&
        records.map(({ name, key, ids: [code, again] }) => (
          <View key={name}>
            <SubChoice
              isOneOfSeveral
              titleKey={key}
              isChosen={donationRecord === name}
              onPress={() => {
                // Without this, pressing a stored record to clear it would also fold the section
                // away under the shopper's finger.
                setWantsMore(true);
                // A second press on the chosen row returns to no record, after which its codes are
                // neither validated nor sent.
                form.change({ donationRecord: donationRecord === name ? undefined : name });
              }}
            />
            {donationRecord === name && (
              <>
                <InvoiceInput form={form} id={code} kind="code" labelKey={`${key}_input_label`} />
                <InvoiceInput form={form} id={again} kind="code" labelKey={`${key}_confirm_input_label`} />
              </>
            )}
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  subChoice: { marginHorizontal: -Spacing.base },
  more: { minHeight: Spacing.touch, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  grows: { flex: 1 },
  arrow: { width: 16, height: 16 },
});
