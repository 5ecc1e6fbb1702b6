import { type ComponentType, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { UXCam } from '@/platform/uxcam';
import type { CartWsDTO } from '@/records/cart';
import type { InvoiceCarrierType } from '@/records/invoice';
import { getInvoiceDisplay } from '@/rules/bag/delivery-names';
import { ask } from '@/store/ask';
import { InvoiceOptionActions } from '@/store/invoice-option/actions';
import { underOverlay } from '@/store/under-overlay';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { ChoiceRow } from '@/ui/inputs/RadioRows';
import { Divider } from '@/ui/layout/Divider';
import { Screen } from '@/ui/layout/Screen';
import { Spacing } from '@/ui/tokens/design-tokens';
import { CertificateBlock, DonationBlock, MemberBlock, MobileBarcodeBlock } from '../invoice/carrier-blocks';
import type { InvoiceForm } from '../invoice/InvoiceInput';
import { draftOf, type InputId, type InvoiceDraft, invoiceErrors, invoiceRequest } from '../invoice/invoice-rules';
import { PaperBlock } from '../invoice/PaperBlock';

const carriers: [InvoiceCarrierType, ComponentType<{ form: InvoiceForm; cart: CartWsDTO }>][] = [
  ['MEMBER', MemberBlock],
  ['CHARITY', DonationBlock],
  ['MOBILE', MobileBarcodeBlock],
  ['CITIZEN_DIGITAL_CERTIFICATE', CertificateBlock],
  ['PAPER', PaperBlock],
];

/** The recipient of a Taiwanese electronic invoice. Leaving without pressing the button changes nothing. */
export default function CheckoutReceipt({ route, navigation }: ScreenProps<'CheckoutReceipt'>) {
  const cart = route.params.cartResponse;
  const [draft, setDraft] = useState(() => draftOf(cart.invoiceOption));
  const change = useCallback((values: Partial<InvoiceDraft>) => setDraft((before) => ({ ...before, ...values })), []);
  const [focus, setFocus] = useState<InvoiceForm['focus']>();
  const errors = invoiceErrors(draft);
  const form: InvoiceForm = {
    draft,
    change,
    focus,
    errorOf: (id) => focus && errors[id] && I18n.translate(errors[id]),
  };

  const save = useOneAtATime(async () => {
    const [id] = Object.keys(errors) as InputId[];
    if (id) return setFocus({ id });
    const { createInvoiceOptions, updateInvoiceOptions } = InvoiceOptionActions;
    const request = cart.invoiceOption?.carrierType ? updateInvoiceOptions : createInvoiceOptions;
    try {
      await underOverlay(() => ask((onSuccess, onFail) => request({ ...invoiceRequest(draft), onSuccess, onFail })));
      if (navigation.isFocused()) NavigationService.goBack();
    } catch (error) {
      showFailure(error);
    }
  });

  const choose = (carrierType: InvoiceCarrierType) => {
    change({ carrierType });
    setFocus(undefined);
  };

  return (
    <Screen
      title={I18n.translate('checkout_receipt_title')}
      testID="invoice"
      button={{ label: I18n.translate('checkout_receipt_confirm_button'), onPress: save, disabled: !draft.carrierType }}
    >
      <View ref={UXCam.occludeSensitiveView} collapsable={false}>
        {carriers.map(([carrierType, Block]) => (
          <View key={carrierType}>
            <ChoiceRow
              look="mark"
              row={{ display: getInvoiceDisplay({ invoiceOption: { carrierType } }) }}
              isChosen={carrierType === draft.carrierType}
              onPress={() => choose(carrierType)}
            />
            {carrierType === draft.carrierType && (
              <View style={styles.block}>
                <Block form={form} cart={cart} />
              </View>
            )}
            <Divider kind="inset" />
          </View>
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  block: {
    paddingLeft: Spacing.base * 2,
    paddingRight: Spacing.base,
    paddingBottom: Spacing.base,
    gap: Spacing.smaller,
  },
});
