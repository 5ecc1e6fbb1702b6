import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { type RowProps, useCheckoutEvent } from '@/features/checkout';
import { FormViewConstants as C, FormView, FormViewOtpModal, useForm, usePageStep } from '@/features/dynamic-form';
import { memberAsRecipient, reloadProfile } from '@/flows/member-profile';
import { AddressActions } from '@/store/address/actions';
import { ask } from '@/store/ask';
import { storeState } from '@/store/current-store';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

/** The form has changed both the address book and the profile. */
async function reloadMember(): Promise<void> {
  try {
    await ask((done, failed) => AddressActions.getAddresses(done, failed));
    await reloadProfile();
  } catch {
    // The order depends on neither.
  }
}

/**
 * A shopper who buys a member card with a pickup order fills this in as the contact, and confirms their number with a
 * code. The checkout button submits it; once it is accepted the order continues.
 */
export default function ExtendedAddressForm({ page: { cart, actions } }: RowProps) {
  const [address] = useState(() => cart.deliveryAddress ?? storeState().delivery.getLastusedAddressReponse);
  const form = useForm({
    formId: address?.id
      ? BuConfigFlags.getExtendedClickAndCollectAddressEditFormId()
      : BuConfigFlags.getExtendedClickAndCollectAddressCreateFormId(),
    defaultValues: address?.id ? address : { ...memberAsRecipient(), ...address },
    isDynamicFieldOptions: true,
    onChange: () => actions.mark({ isExtendedAddressFormComplete: false }),
  });
  useEffect(() => {
    actions.mark({ isExtendedAddressForm: true });
    return () => actions.mark({ isExtendedAddressForm: false, isExtendedAddressFormComplete: false });
  }, [actions]);

  const isHandingBack = useRef(false);
  async function send() {
    if (isHandingBack.current) return;
    const { status } = await form.submit({ isSimpleBody: true, stopsAtUnknownStep: true, id: address?.id });
    if (status !== 'done') return;
    isHandingBack.current = true;
    form.goToStep(0);
    await actions.whileBusy(reloadMember);
    isHandingBack.current = false;
    actions.mark({
      ccFirstname: form.value(C.FORM_VIEW_NAME_FIRST_NAME, 0),
      ccLastname: form.value(C.FORM_VIEW_NAME_LAST_NAME, 0),
      ccMobileNumber: form.value(C.FORM_VIEW_NAME_MOBILENUMBER, 0),
      ccMobileNumberCountryCode: form.value(C.FORM_VIEW_NAME_MOBILE_NUMBER_COUNTRY_CODE, 0),
      isExtendedAddressFormComplete: true,
    });
    void actions.placeOrder();
  }
  useCheckoutEvent('submitExtendedAddressForm', send);

  return (
    <>
      <CustomText variant="bodyStrong">{I18n.translate('checkout_delivery_cardHolder_title')}</CustomText>
      <FormView form={form} nowStep={usePageStep(form)} testID="extended-address-form" style={styles.form} />
      <FormViewOtpModal form={form} otpAction="MEMBER_CARD_PURCHASE_IN_CART" onSubmit={send} />
    </>
  );
}

// The form has the margins of a page, which the card already has.
const styles = StyleSheet.create({ form: { marginHorizontal: -Spacing.base } });
