import { I18n } from '@/config/language/i18n';
import { groupedId } from '../cards/card-rules';
import type { PayingCard } from '../routes';

export const cardNumberLine = ({ isGiftCard, giftCardId = '', prepayCardId = '' }: PayingCard): string =>
  isGiftCard
    ? I18n.translate('eWallet_Egiftcode_label_GiftCardNumber', { R1: groupedId(giftCardId) })
    : I18n.translate('eWallet_Egiftcode_label_PrePayCardNumber', { R1: groupedId(prepayCardId) });
