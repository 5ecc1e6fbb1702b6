import { DateUtils } from '@/basics/date-utils';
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
  const lastDay = record.endDate && DateUtils.convertDateToYYYYMMDD(record.endDate);
  const validity = (value: string) => I18n.translate('checkout_eCoupon_label_expiry_date', { value });
  const texts =
    kind === 'voucher'
      ? ({ ...voucherTexts(record), note: validity(lastDay || '-'), noteColor: 'accent' } as const)
      : ({
          name: record.name ?? '',
          description: record.description,
          note: lastDay && `(${validity(lastDay)})`,
          noteColor: 'textMuted',
        } as const);
  return (
    <Card>
      <TickRow {...texts} {...tick} />
    </Card>
  );
}
