import { useEffect, useState } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { TransactionPasswordFlow } from '@/features/wallet';
import { showFailure } from '@/flows/show-failure';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import type { OrderRecord } from '@/records/order';
import { OrderHistoryHelper } from '@/rules/orders/order-history-helper';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { CitiPayWithPointActions } from '@/store/citi-pay-with-point/actions';
import { currentStore, dispatch } from '@/store/current-store';
import { MissionActions } from '@/store/mission/actions';
import { OneClickPayActions } from '@/store/one-click-pay/actions';
import { PaymentActions } from '@/store/payment/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { Card } from '@/ui/layout/Card';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';

interface Props {
  order: OrderRecord;
}

interface OfferProps {
  title: string;
  text: string;
  label: string;
  /** Its errors are shown to the shopper. */
  onAccept(): Promise<void>;
}

function Offer({ title, text, label, onAccept }: OfferProps) {
  // Under the overlay: the next page must not open over one that the shopper has gone to in the meantime.
  const run = useOneRequest();
  return (
    <Card title={title}>
      <CustomText variant="body" color="textSecondary">
        {text}
      </CustomText>
      <Button kind="secondary" label={label} onPress={() => run(onAccept, showFailure)} />
    </Card>
  );
}

/** Saves the card that has paid for one-click payments. */
export function BindCardOffer({ order }: Props) {
  const [isBound, setIsBound] = useState(false);
  const images = useAppSelector((state) => state.payment.paymentImageList);
  const isOffered = BuConfigFlags.isBindCardAfterPaymentEnabled();
  const paymentMethod = OrderHistoryHelper.getOrderPaymentCode(order);

  // A return link may have started the app, without a checkout that loaded them.
  useEffect(() => {
    if (isOffered && !images) dispatch(PaymentActions.getPaymentImageList());
  }, [isOffered, images]);

  async function bind() {
    const request = { orderCode: order.code ?? '', paymentMethod };
    const reply = await ask((done, failed) =>
      OneClickPayActions.postOneClickBindCardAfterPayment(request, done, failed),
    );
    if (reply?.message !== 'success') throw new Error('The card was not bound');
    setIsBound(true);
    TransactionPasswordFlow.transactionPassword({
      id: '',
      isFullScreen: true,
      type: TransactionPasswordFlow.TYPE_BIND_TOLVARYPAY,
      skipEnterPW: false,
      onSuccess: () => NavigationService.push('CheckoutThankyouBindCardSuccess', { isSuccess: true }),
    });
  }

  const canBind = images?.some(({ key, enableBindCard }) => key === paymentMethod && enableBindCard);
  if (!isOffered || !canBind || isBound) return null;
  return (
    <Offer
      title={I18n.translate('checkout_thankyou_checkout_label_oneClickBindCard')}
      text={I18n.translate('checkout_thankyou_checkout_label_bindCardMessage')}
      label={I18n.translate('checkout_thankyou_checkout_label_bindCardNow')}
      onAccept={bind}
    />
  );
}

/** The partner bank repays part of the order with the card's points. */
export function CardPointsOffer({ order }: Props) {
  async function start() {
    const reply = await ask((done, failed) =>
      CitiPayWithPointActions.cityPayWithPointIsFirstTimeUser({ orderCode: order.code }, done, failed),
    );
    const route = reply?.isFirstTimeUser ? 'CheckoutCitiPayAuthentication' : 'CheckoutCitiPayPointRedemption';
    NavigationService.navigate(route, { orderDetailsData: order });
  }
  if (!order.isCardPointsEligible) return null;
  return (
    <Offer
      title={I18n.translate('checkout_thankyou_cardPoints_title')}
      text={I18n.translate('checkout_thankyou_cardPoints_description')}
      label={I18n.translate('checkout_thankyou_cardPoints_button')}
      onAccept={start}
    />
  );
}

/** Lists the missions whose rewards the order has unlocked. Hidden when they cannot be loaded. */
export function MissionResult({ order }: Props) {
  const { data: campaign } = useLoad(async () => {
    if (!MemberSession.isLogin() || !BuConfigFlags.isMissionRewardsEnable()) return undefined;
    return ask((done, failed) =>
      MissionActions.getMissionResult(currentStore.region(), 'current', order.code ?? '', done, failed),
    );
  });
  const done = campaign?.missions?.filter(({ status }) => status === 'CAN_CLAIM') ?? [];
  if (done.length === 0) return null;
  const showReward = () =>
    NavigationService.navigate('ClaimRewardsPage', {
      data: done,
      campaignId: campaign?.campaignId,
      comeFrom: 'ThankYouPage',
    });
  return (
    <Card title={I18n.translate('checkout_thankyou_mission_title')}>
      {done.map(({ id, name = '' }) => (
        <CustomText key={id} variant="body" color="textSecondary">
          {I18n.translate('checkout_thankyou_mission_description', { R1: name })}
        </CustomText>
      ))}
      <Button kind="secondary" label={I18n.translate('checkout_thankyou_mission_button')} onPress={showReward} />
    </Card>
  );
}
