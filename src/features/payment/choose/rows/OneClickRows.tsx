import { useEffect } from 'react';
import { I18n } from '@/config/language/i18n';
import { useAppSelector } from '@/store/use-app-selector';
import { Images } from '@/ui/pictures/images';
import { TolvaryPayManager, TolvaryPayType } from '../../pay/one-click/tolvary-pay-manager';
import type { ModeProps } from '../types';
import { cardLook } from './card-look';
import { ExpandingRow } from './ExpandingRow';
import { ChoiceRow, PaymentRow, RowMark } from './PaymentRow';

/** The cards that are bound to the brand's one-click pay, and a button to bind another. */
export function OneClickRows({ mode, sheet }: ModeProps) {
  const cards = useAppSelector(({ oneClickPayCard }) => oneClickPayCard.tolvaryPayCardList?.cards) ?? [];
  useEffect(() => TolvaryPayManager.getTolvaryPayCards(), []);
  return (
    <ExpandingRow mode={mode} sheet={sheet}>
      {cards.map((card) => (
        <ChoiceRow
          key={card.token}
          {...cardLook(card, card.isDefault ?? card.default)}
          isIndented
          press={{ mode, oneClickCard: card }}
          sheet={sheet}
        />
      ))}
      <PaymentRow
        label={I18n.translate('paymentDetail_addCreditCard')}
        isIndented
        onPress={() => TolvaryPayManager.initType(undefined, TolvaryPayType.BINDCARD)}
        trailing={<RowMark source={Images.button_add()} />}
      />
    </ExpandingRow>
  );
}
