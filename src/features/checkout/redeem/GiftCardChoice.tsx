import { I18n } from '@/config/language/i18n';
import type { WalletCard } from '@/records/wallet';
import { formatMoney, priceText } from '@/rules/product/currency';
import { Input } from '@/ui/inputs/Input';
import { Card } from '@/ui/layout/Card';
import { TickRow } from '../vouchers/TickRow';
import { fitsLimit } from './amounts';

interface Props {
  card: WalletCard;
  /** The amount to pay, as typed; undefined while it is not selected. */
  typed?: string;
  limit: number;
  onChange(typed: string | undefined): void;
}

/** A gift card to select; it then pays as much as possible, unless another amount is typed. */
export function GiftCardChoice({ card, typed, limit, onChange }: Props) {
  const t = I18n.translate;
  const isChosen = typed !== undefined;
  const error = limit > 0 ? 'checkout_main_error_redeemTooMuch' : 'checkout_main_label_nothingToPay';
  return (
    <Card testID="gift-card">
      <TickRow
        name={`•••• ${card.cardId?.slice(-4)}`}
        description={t('eWallet_selectEgift_balance', { R1: priceText(card.balance) ?? '' })}
        isSelected={isChosen}
        onPress={() => onChange(isChosen ? undefined : String(limit))}
      />
      {isChosen && (
        <Input
          digitOnly
          selectTextOnFocus
          label={t('checkout_main_placeholder_redeemMoney')}
          value={typed}
          onChange={onChange}
          maxLength={10}
          returnKeyType="done"
          error={Number(typed) > 0 && !fitsLimit(typed, limit) ? t(error, { R1: formatMoney(limit) }) : undefined}
        />
      )}
    </Card>
  );
}
