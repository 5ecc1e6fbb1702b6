import { Fragment, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { StaticContentLookup } from '@/config/language/static-content-lookup';
import { NavigationService } from '@/navigation/navigation-service';
import { isWebAddress } from '@/navigation/parse-link';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { CustomText } from '@/ui/text/CustomText';
import { HighlightTextWithAction } from '@/ui/text/HighlightTextWithAction';
import { Spacing } from '@/ui/tokens/design-tokens';
import { TextStyles } from '@/ui/tokens/text-styles';
import { amountText, cardsFor, type PaymentChoice } from '../payment/methods';
import type { PaymentFlow } from '../payment/payment-flow';
import type { ScanState } from '../session/state';
import { CardRows, MethodRow } from './MethodRows';
import { PayControl } from './PayControl';

const t = I18n.translate;

function openTerms(): void {
  const terms = StaticContentLookup.getPaymentTnc() || '';
  const title = t('scanAndGo_payment_tnc_title');
  NavigationService.push('Webview', isWebAddress(terms) ? { title, url: terms } : { title, html: terms });
}

/** The payment method for the basket. The choice is kept when the sheet closes; the consent to the terms is not. */
export function PaymentSheet({
  state,
  payment,
  isGuest,
}: {
  state: ScanState;
  payment: PaymentFlow;
  isGuest: boolean;
}) {
  const { isSheetOpen, paymentMethodList: methods, creditCards } = state;
  const [chosen, choose] = useState<PaymentChoice>();
  const [isAgreeTnc, setIsAgreeTnc] = useState(false);
  useEffect(() => {
    if (!isSheetOpen) setIsAgreeTnc(false);
  }, [isSheetOpen]);

  const method = methods.find(({ key }) => key === chosen?.key) ?? methods.find(({ isDefaultPm }) => isDefaultPm);
  const cards = method && payment.isTokenizationEnable ? cardsFor(method.key, creditCards) : undefined;
  // Looked up at every render, so that a deleted card cannot pay.
  const card = chosen?.card && cards?.find(({ id }) => id === chosen.card?.id);
  const choice = method && { key: method.key, card, isSaveCard: chosen?.isSaveCard ?? false };
  const confirm = () => (isAgreeTnc && choice ? payment.pay(choice) : payment.remindOfTerms());

  const termsName = t('scanAndGo_payment_label_swipeToAgreeR1');
  const agreement = t('scanAndGo_payment_label_swipeToAgree', { R1: termsName });
  return (
    <ModalSheet
      isOpen={isSheetOpen}
      isPinned
      title={amountText(state.paymentAmount, payment.country)}
      onClose={() => state.isLoading || payment.end()}
      footer={
        <PayControl
          key={state.slideKey}
          method={method}
          showsCardLogos={payment.country === 'HK'}
          onConfirm={confirm}
        />
      }
    >
      <Checkbox label={agreement} isChecked={isAgreeTnc} onChange={setIsAgreeTnc}>
        <HighlightTextWithAction
          textToHighlight={agreement}
          arrKeywordWithAction={{ [termsName]: openTerms }}
          textStyle={TextStyles.body}
        />
      </Checkbox>
      <View style={styles.methods}>
        <CustomText role="heading" variant="heading">
          {t('scanAndGo_payment_label_paymentMethods')}
        </CustomText>
        {methods.map((one) => (
          <Fragment key={one.key}>
            <MethodRow
              method={one}
              isSelected={one === method}
              onPress={() => choose({ key: one.key, isSaveCard: false })}
            />
            {one === method && cards && choice && (
              <CardRows
                cards={cards}
                choice={choice}
                canSave={!isGuest}
                onChoose={choose}
                onDelete={payment.deleteCard}
              />
            )}
          </Fragment>
        ))}
      </View>
    </ModalSheet>
  );
}

const styles = StyleSheet.create({ methods: { gap: Spacing.smaller } });
