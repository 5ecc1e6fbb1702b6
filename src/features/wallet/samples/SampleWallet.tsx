import type { ReactNode } from 'react';
import { I18n } from '@/config/language/i18n';
import { Screen } from '@/ui/layout/Screen';
import { CardFace } from '../cards/CardFace';
import { AddTile, CardTile } from '../home/CardTiles';
import { WalletBlock } from '../home/WalletBlock';

const wordings = {
  eShopper: {
    title: 'eWallet_EShopper_label_myEWallet',
    cards: 'eWallet_EShopper_label_cardListTitle',
    cardsLink: 'eWallet_EShopper_button_cardListButton',
    startCard: 'eWallet_EShopper_label_startCard',
    giftBalance: 'eWallet_EShopper_label_giftCardBalance',
    addGift: 'eWallet_EShopper_label_addGiftCard',
    oneClick: 'eWallet_EShopper_label_oneClickPayListTitle',
    oneClickLink: 'eWallet_EShopper_button_oneClickPayListButton',
    cardType: 'eWallet_EShopper_label_cardTypeItem',
    addCreditCard: 'eWallet_EShopper_label_addCreditCardItem',
  },
  notRegistered: {
    title: 'eWallet_NotReg_label_myEWallet',
    cards: 'eWallet_NotReg_label_cardListTitle',
    cardsLink: 'eWallet_NotReg_label_cardListButton',
    startCard: 'eWallet_NotReg_label_startCard',
    giftBalance: 'eWallet_NotReg_label_giftCardBalanceItem',
    addGift: 'eWallet_NotReg_label_addGiftCardItem',
    oneClick: 'eWallet_NotReg_label_oneClickPayListTitle',
    oneClickLink: 'eWallet_NotReg_button_oneClickPayListButton',
    cardType: 'eWallet_NotReg_label_cardTypeItem',
    addCreditCard: 'eWallet_NotReg_label_addCreditCardItem',
  },
};

interface Props {
  audience: keyof typeof wordings;
  head: ReactNode;
  /** A press on any of the add tiles. */
  onAdd?: () => void;
}

/** An example for members without a wallet. Its cards are fictitious. */
export function SampleWallet({ audience, head, onAdd }: Props) {
  const say = (name: keyof typeof wordings.eShopper) => I18n.translate(wordings[audience][name]);
  const face = <CardFace isSmall kind="prepaid" />;
  return (
    <Screen title={say('title')} tone="aqua" back="close" ground="page">
      {head}
      <WalletBlock title={say('cards')} linkText={say('cardsLink')}>
        <AddTile label={say('startCard')} onPress={onAdd} />
        <CardTile face={face} caption={say('giftBalance')} value="$800.00" />
        <AddTile label={say('addGift')} onPress={onAdd} />
      </WalletBlock>
      <WalletBlock title={say('oneClick')} linkText={say('oneClickLink')}>
        <CardTile face={face} caption={say('cardType')} value="1234 **** **** 1234" />
        <AddTile label={say('addCreditCard')} onPress={onAdd} />
      </WalletBlock>
    </Screen>
  );
}
