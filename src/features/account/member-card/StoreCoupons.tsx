import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { UnusedMCoupon } from '@/features/promotions';
import { Button } from '@/ui/buttons/Button';
import { ModalSheet } from '@/ui/overlays/ModalSheet';

/** The coupons that a member can show at the till: their number under the card, their list on a sheet. */
export function StoreCoupons({ count, onChange }: { count: number; onChange: () => void }) {
  const [isOpen, setIsOpen] = useState(false);
  const title = `${I18n.translate('promotion_main_tabButton_storeCoupon')} (${count})`;
  return (
    <>
      <Button kind="secondary" label={title} onPress={() => setIsOpen(true)} />
      <ModalSheet isOpen={isOpen} title={title} isPadded={false} onClose={() => setIsOpen(false)}>
        <UnusedMCoupon callbk={onChange} />
      </ModalSheet>
    </>
  );
}
