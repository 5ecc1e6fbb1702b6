import { useEffect, useRef, useState } from 'react';
import { Toast } from '@/alerts/toast';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import type { ScreenProps } from '@/navigation/routes';
import type { WalletCard } from '@/records/wallet';
import { Button } from '@/ui/buttons/Button';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { Screen } from '@/ui/layout/Screen';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { activatePrepaidCard, addGiftCard, forCardHolders, openPayCode } from '../cards/card-actions';
import { prepaidCardOf } from '../cards/card-rules';
import { useWalletCards } from '../cards/use-wallet-cards';
import { WalletCardPanel } from '../cards/WalletCardPanel';
import { ChooseGiftSheet } from '../gift/ChooseGiftSheet';
import { CheckoutPaymentPasswordBottomSheet } from '../password/CheckoutPaymentPasswordBottomSheet';
import { EWalletRechargeBottomSheet, prepareRecharge, type Recharge } from '../purchase/EWalletRechargeBottomSheet';

/** The member's prepaid card and gift cards. */
export default function PrepayGiftPage({ route: { params } }: ScreenProps<'PrepayGiftPage'>) {
  const load = useWalletCards();
  const prepaid = prepaidCardOf(load.data);
  const giftsOnSale = BuConfigFlags.getEGiftsOnSale() ?? [];
  const [recharge, setRecharge] = useState<Recharge>();
  const [isChoosingGift, setIsChoosingGift] = useState(false);

  // A second cart would replace the one that the sheet pays.
  const openRecharge = useOneAtATime((card: WalletCard) => prepareRecharge(card).then(setRecharge, showFailure));

  const isAddGiftCard = params?.isAddGiftCard;
  useEffect(() => {
    if (isAddGiftCard) Toast.show(I18n.translate('egift_toast_botton_addedGiftCard'), { duration: 2000, isDone: true });
  }, [isAddGiftCard]);

  const owesPayCode = useRef(params?.openPrepay);
  useEffect(() => {
    if (!owesPayCode.current || load.status !== 'ready') return;
    owesPayCode.current = false;
    if (prepaid) openPayCode(prepaid, 'prepaid');
  }, [load.status, prepaid]);

  return (
    <Screen
      title={I18n.translate('myAccount_control_button_prepayAndGift')}
      ground="page"
      isPadded
      load={load}
      onRefresh={load.refresh}
      overlay={
        <>
          {recharge && <EWalletRechargeBottomSheet {...recharge} onClose={() => setRecharge(undefined)} />}
          {isChoosingGift && <ChooseGiftSheet gifts={giftsOnSale} onClose={() => setIsChoosingGift(false)} />}
          <CheckoutPaymentPasswordBottomSheet />
        </>
      }
    >
      <SectionHeading title={I18n.translate('eWallet_cards_label_prepaidCard')} />
      {prepaid ? (
        <WalletCardPanel kind="prepaid" card={prepaid} onRecharge={() => openRecharge(prepaid)} />
      ) : (
        <Card>
          <CustomText variant="body" color="textSecondary">
            {I18n.translate('eWallet_cards_label_noPrepaid')}
          </CustomText>
          <Button label={I18n.translate('eWallet_EgiftRedeemTC_appBar_getEprepay')} onPress={activatePrepaidCard} />
        </Card>
      )}
      <SectionHeading title={I18n.translate('eWallet_cards_label_giftCard')} />
      {load.data?.EGiftCards?.map((card) => (
        <WalletCardPanel key={card.cardId} kind="gift" card={card} />
      ))}
      <Card isList>
        <ListRow icon={Images.button_add()} title={I18n.translate('egift_botton_addGiftCard')} onPress={addGiftCard} />
        {giftsOnSale.length > 0 && (
          <ListRow
            icon={Images.icon_checkout_gift_card()}
            title={I18n.translate('eWallet_sendGift_title')}
            onPress={() => forCardHolders(() => setIsChoosingGift(true))}
          />
        )}
      </Card>
    </Screen>
  );
}
