import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { MCouponRecord } from '@/records/coupon';
import { Button } from '@/ui/buttons/Button';
import { ListRow } from '@/ui/layout/ListRow';
import { ModalSheet } from '@/ui/overlays/ModalSheet';

/** The coupons that a member can show at the till: their number under the card, their list on a sheet. */
export function StoreCoupons({ coupons }: { coupons: MCouponRecord[] }) {
  const [isOpen, setIsOpen] = useState(false);
  const title = `${I18n.translate('promotion_main_tabButton_storeCoupon')} (${coupons.length})`;
  return (
    <>
      <Button kind="secondary" label={title} onPress={() => setIsOpen(true)} />
      <ModalSheet isOpen={isOpen} title={title} isPadded={false} onClose={() => setIsOpen(false)}>
        {coupons.map(({ id, title = '', description }) => (
          <ListRow
            key={id}
            title={title}
            description={description}
            onPress={() => NavigationService.navigate('PromotionMain')}
          />
        ))}
      </ModalSheet>
    </>
  );
}
