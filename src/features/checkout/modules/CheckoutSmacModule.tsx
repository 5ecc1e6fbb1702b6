import { I18n } from '@/config/language/i18n';
import type { CartWsDTO } from '@/records/cart';
import { Card } from '@/ui/layout/Card';
import { Images } from '@/ui/pictures/images';
import type { RowProps } from '../page/types';
import { ModuleHeading } from './ModuleHeading';

/** The partner's card that was entered in the bag, and earns points with this order. */
export function PartnerCard({ cart }: { cart: CartWsDTO }) {
  if (!cart.externalMemberNumber) return null;
  return (
    <Card>
      <ModuleHeading
        isPrivate
        icon={Images.smacCardIcon()}
        title={I18n.translate('checkout_smac_earn_points_in_your_smac_card')}
        text={cart.externalMemberNumber.replace(/.{4}(?=.)/g, '$& ')}
      />
    </Card>
  );
}

export const CheckoutSmacModule = ({ page }: RowProps) => <PartnerCard cart={page.cart} />;
