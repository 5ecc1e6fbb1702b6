import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { VoucherRecord } from '@/records/coupon';
import { Card } from '@/ui/layout/Card';
import { TickRow } from './TickRow';
import { voucherTexts } from './voucher-rules';

export type CouponKind = 'coupon' | 'voucher';

interface Props {
  kind: CouponKind;
  record: VoucherRecord;
  isSelected: boolean;
  onPress(): void;
}

export function CheckoutECouponRow({ kind, record, ...tick }: Props) {
  const label = I18n.translate('checkout_eCoupon_label_expiry_date');
  const date = record.endDate ? formatDate(record.endDate, 'YYYY/MM/DD') : '';
  const texts =
    kind === 'voucher'
      ? ({ ...voucherTexts(record), note: `${label}: ${date || '-'}`, noteColor: 'accent' } as const)
      : ({
          name: record.name ?? '',
          description: record.description,
          note: date && `(${label}: ${date})`,
          noteColor: 'textMuted',
        } as const);
  return (
    <Card>
      <TickRow {...texts} {...tick} />
    </Card>
  );
}
