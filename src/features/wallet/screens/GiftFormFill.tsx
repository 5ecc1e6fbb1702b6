import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { I18n } from '@/config/language/i18n';
import {
  CheckoutPaymentBottomSheet,
  fetchPayment,
  isCompleteChoice,
  loadPaymentSheetData,
  nameOfMode,
  type PaymentChoice,
} from '@/features/payment';
import type { ScreenProps } from '@/navigation/routes';
import { UXCam } from '@/platform/uxcam';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Input } from '@/ui/inputs/Input';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { giftError } from '../gift/gift-rules';
import { CheckoutPaymentPasswordBottomSheet } from '../password/CheckoutPaymentPasswordBottomSheet';
import { payPurchase } from '../purchase/purchase';

function describe({ selectedPaymentMode: mode, ...choice }: PaymentChoice): string | undefined {
  const number = choice.selectedSavedCard?.cardNumber ?? choice.selectedOneClickPayCardMaskedCardNumber;
  return mode && [nameOfMode(mode), number?.slice(-4)].filter(Boolean).join(' · ');
}

/** The recipient, the giver and the payment of an e-gift. Its opener has created the cart. */
export default function GiftFormFill({ route: { params } }: ScreenProps<'GiftFormFill'>) {
  const cart = useAppSelector(({ eGiftCard }) => eGiftCard.eGiftCardCartData);
  const load = useLoad(
    async () => (cart ? loadPaymentSheetData(cart) : Promise.reject(new Error('No cart'))),
    cart?.code,
  );
  const [form, setForm] = useState({
    receiverEmail: '',
    receiverName: '',
    senderEmail: '',
    senderName: MemberSession.getUserName() ?? '',
  });
  const [choice, setChoice] = useState<PaymentChoice>({});
  const [isChoosing, setIsChoosing] = useState(false);

  useEffect(() => {
    fetchPayment('EgiftSendThankyou');
    MemberSession.getUserEmail().then((senderEmail = '') => setForm((now) => ({ ...now, senderEmail })));
  }, []);

  function onChosen(chosen: PaymentChoice): void {
    setIsChoosing(false);
    setChoice(isCompleteChoice(chosen) ? chosen : {});
    if (cart && chosen.selectedPaymentMode) FaEventLog.sendCheckoutAddPaymentInfoEventLog(cart);
  }

  function pay(): void {
    const objection = giftError(form);
    const receiverEmail = form.receiverEmail.trim();
    if (objection) Dialogs.showLocal(objection);
    else if (!choice.selectedPaymentMode) setIsChoosing(true);
    else if (cart) {
      const orderData = { couponId: params.cardId, message: params.message, ...form, receiverEmail };
      payPurchase(cart, choice, {
        orderPayload: { orderData, checkoutType: 'CheckoutEGift' },
        thankYouPageNavigate: 'EgiftSendThankyou',
        thankYouPageNavigatePayload: { receiverEmail },
      });
    }
  }

  const field = (name: keyof typeof form) => ({
    label: I18n.translate(`eWallet_GiftFormFill_label_${name}`),
    value: form[name],
    onChange: (text: string) => setForm((now) => ({ ...now, [name]: text })),
  });
  const price = (cart?.amountToPay ?? cart?.totalPrice)?.formattedValue ?? '';
  return (
    <Screen
      title={I18n.translate('eWallet_sendGift_title')}
      back="close"
      ground="page"
      isPadded
      load={load}
      button={{ label: I18n.translate('eWallet_purchase_button_pay', { R1: price }), onPress: pay }}
      overlay={
        <>
          {isChoosing && cart && (
            <CheckoutPaymentBottomSheet
              cart={cart}
              choice={choice}
              onCloseEnd={onChosen}
              onCancel={() => setIsChoosing(false)}
            />
          )}
          <CheckoutPaymentPasswordBottomSheet />
        </>
      }
    >
      <View ref={UXCam.occludeSensitiveView}>
        <Card>
          <Input {...field('receiverName')} isRequired autoComplete="off" />
          <Input {...field('receiverEmail')} isRequired keyboardType="email-address" autoCapitalize="none" />
          <Input {...field('senderName')} isRequired />
          <Input {...field('senderEmail')} disabled />
        </Card>
      </View>
      <Card isList>
        <ListRow
          title={I18n.translate('checkout_main_label_paymentMethod')}
          value={describe(choice)}
          shouldUxcamBlur
          testId="gift-payment"
          onPress={() => setIsChoosing(true)}
        />
      </Card>
    </Screen>
  );
}
