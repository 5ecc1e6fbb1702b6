import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { VoucherRecord } from '@/records/coupon';
import { Button } from '@/ui/buttons/Button';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Screen } from '@/ui/layout/Screen';
import type { Load } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { CheckoutECouponRow, type CouponKind } from './CheckoutECouponRow';
import { sendChanges, voucherChanges } from './send-changes';
import { codeChanges } from './voucher-rules';

interface Props {
  kind: CouponKind;
  title: string;
  emptyTitle: string;
  load: Load<VoucherRecord[]>;
  /** The cart's current codes of this kind. */
  codesOnCart(): string[];
  /** A line above the list. */
  summary?(ticked: string[]): string;
  /** Whether one more may be ticked. It tells or asks the shopper what speaks against it. */
  mayTick?(code: string, ticked: string[]): Promise<boolean>;
  add(code: string): Promise<unknown>;
  remove(code: string): Promise<unknown>;
  leave(): void;
}

/** A page with vouchers or coupons to select. The cart only changes with its button. */
export function CouponChoice({
  kind,
  title,
  emptyTitle,
  load,
  codesOnCart,
  summary,
  mayTick,
  add,
  remove,
  leave,
}: Props) {
  const t = I18n.translate;
  const records = load.data ?? [];
  const [chosen, setChosen] = useState<string[]>();
  const ticked = chosen ?? codesOnCart();
  const flip = useOneAtATime(async (code: string) => {
    if (ticked.includes(code)) setChosen(ticked.filter((one) => one !== code));
    // An order accepts any number of vouchers, but one coupon.
    else if (kind === 'coupon') setChosen([code]);
    else if (!mayTick || (await mayTick(code, ticked))) setChosen([...ticked, code]);
  });

  const apply = useOneAtATime(() => {
    const changes = codeChanges(codesOnCart(), ticked);
    if (kind === 'voucher') return sendChanges(voucherChanges(changes, add, remove), leave);
    const { toAdd, toRemove } = changes;
    // The old coupon stays unless the new one is accepted.
    const replace = async () => {
      for (const code of toAdd) await add(code);
      for (const code of toRemove) await remove(code);
    };
    return sendChanges(toAdd.length + toRemove.length > 0 ? [replace] : [], leave);
  });

  return (
    <Screen
      title={title}
      testID="checkout-choice"
      right={
        records.length > 0 && (
          <Button kind="plain" label={t('checkout_eCoupon_label_reset')} onPress={() => setChosen([])} />
        )
      }
      ground="page"
      isPadded
      load={load}
      isEmpty={records.length === 0}
      empty={{
        title: emptyTitle,
        button: { label: t('checkout_button_backToCheckout'), onPress: NavigationService.goBack },
      }}
      button={{ label: `${t('checkout_eCoupon_button_apply')} (${ticked.length})`, onPress: apply }}
    >
      {summary && (
        <CustomText variant="body" aria-live="polite">
          {summary(ticked)}
        </CustomText>
      )}
      {records.map((record) => (
        <CheckoutECouponRow
          key={record.voucherCode}
          kind={kind}
          record={record}
          isSelected={ticked.includes(record.voucherCode ?? '')}
          onPress={() => flip(record.voucherCode ?? '')}
        />
      ))}
    </Screen>
  );
}
