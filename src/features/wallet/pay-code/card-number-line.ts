import { I18n } from '@/config/language/i18n';
import type { PayingCard } from '../routes';

export const cardNumberLine = ({ isGiftCard, giftCardId = '', prepayCardId = '' }: PayingCard): string =>
  isGiftCard
    ? I18n.translate('eWallet_Egiftcode_label_GiftCardNumber', { R1: giftCardId })
    : I18n.translate('eWallet_Egiftcode_label_PrePayCardNumber', { R1: prepayCardId });
