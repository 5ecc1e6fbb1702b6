import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { WalletCard } from '@/records/wallet';
import { CardFace } from '../cards/CardFace';
import { activatePrepaidCard, addGiftCard, openPayCode } from '../cards/card-actions';
import { prepaidCardOf, statusOf } from '../cards/card-rules';
import { useWalletCards } from '../cards/use-wallet-cards';
import { WalletImages } from '../pictures';
import { AddTile, CardTile } from './CardTiles';
import { WalletBlock } from './WalletBlock';

const captions = {
  prepaid: 'eWallet_EWalletCR_label_prepayCardBalance',
  gift: 'eWallet_EWalletCR_label_giftCardBalance',
};

/** The prepaid card and the gift cards. A press asks for the transaction password and then shows the pay code. */
export function StoreCardBlock({ isVip }: { isVip: boolean }) {
  const load = useWalletCards();
  const prepaid = prepaidCardOf(load.data);

  const drawCard = (card: WalletCard, kind: keyof typeof captions) => (
    <CardTile
      key={card.cardId}
      face={<CardFace isSmall kind={kind} picture={kind === 'gift' ? card.cardFace : undefined} />}
      caption={I18n.translate(captions[kind])}
      value={card.balance?.formattedValue}
      isVip={isVip}
      onPress={() => openPayCode(card, kind)}
    />
  );

  function drawPrepaid() {
    if (!load.data) return null;
    if (!prepaid) {
      return <AddTile label={I18n.translate('eWallet_EWalletCR_label_startCard')} onPress={activatePrepaidCard} />;
    }
    if (statusOf(prepaid) === 'active') return drawCard(prepaid, 'prepaid');
    return <AddTile icon={WalletImages.disabledCard()} label={I18n.translate('ewallet_prepaid_card_disabled')} />;
  }

  return (
    <WalletBlock
      testID="wallet-store-cards"
      title={I18n.translate('eWallet_EWalletCR_label_cardListTitle')}
      linkText={I18n.translate('eWallet_EWalletCR_label_onlineRechargeButton')}
      onLink={() => NavigationService.navigate('PrepayGiftPage')}
      load={load}
    >
      {drawPrepaid()}
      {load.data?.EGiftCards?.map((card) => drawCard(card, 'gift'))}
      <AddTile label={I18n.translate('eWallet_EWalletCR_label_addGiftCardItem')} onPress={addGiftCard} />
    </WalletBlock>
  );
}
