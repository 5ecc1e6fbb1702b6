import { Fragment } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { SkeletonList } from '@/ui/states/Skeleton';
import { usePanelOrder } from '@/ui/states/use-panel-order';
import { CustomText } from '@/ui/text/CustomText';
import { BankDiscounts } from './BankDiscounts';
import { CardProgramme } from './CardProgramme';
import { Coupons, PromotionCode, ReferralCode, useCodes, useCoupons } from './code-blocks';
import type { PromotionSheetProps } from './types';
import { useBankPromotions } from './use-bank-promotions';
import { useSheetRequests } from './use-sheet-requests';

/** Applies a code, a coupon or a bank's offer to the current cart. It is open for as long as its parent renders it. */
export default function PromotionBottomSheet(props: PromotionSheetProps) {
  const cart = useAppSelector(CartSelectors.getCartResponse);
  const hasCardProgramme = useAppSelector(({ store }) => marketFacts(store.region).hasCardProgramme);
  const requests = useSheetRequests(props.reloadMain);
  const bank = useBankPromotions(cart, requests, props);
  const promotions = useCodes('isPromotionCode', { cart, requests });
  const coupons = useCoupons({ cart, requests });
  // From top to bottom: what is still loading.
  const order = usePanelOrder({
    coupons: coupons.isLoading,
    discounts: bank.isLoading,
    programme: false,
    referral: false,
  });

  const { SHOW_BANK_PROMOTION, SHOW_MEMBER_REFERRAL_PROMOTION } = BuConfigFlags._getBuConfigList().CARTS ?? {};
  const takesReferral = Boolean(SHOW_MEMBER_REFERRAL_PROMOTION) && !getCurrentDeliveryMode(cart).includes('XBORDER');
  const isPrescription = cart.cartUsage === 'EXPRESS' && Boolean(cart.eprescriptionCode);
  // An order accepts a promotion code or e-coupons: using one hides the other.
  const takesCode = coupons.codes.length === 0 || promotions.codes.length > 0;
  const takesCoupon = promotions.codes.length === 0 && !isPrescription;
  const panels = {
    coupons: takesCoupon && coupons.hasCoupons && (
      <Coupons cart={cart} requests={requests} {...coupons} onOpen={props.onClickECouponlist} />
    ),
    discounts: (!hasCardProgramme || BuConfigFlags.isEnableVOP()) && <BankDiscounts bank={bank} />,
    programme: hasCardProgramme && BuConfigFlags.isEnableVOP() && <CardProgramme cart={cart} bank={bank} />,
    referral: takesReferral && <ReferralCode cart={cart} requests={requests} />,
  };

  /** A refused code keeps the sheet open, with the reason at its field. */
  async function confirm(): Promise<void> {
    for (const apply of [...requests.typedCodes.values()]) if (!(await apply())) return;
    if (requests.isOpen()) await bank.confirm();
  }

  return (
    <ModalSheet
      isOpen
      height="70%"
      title={I18n.translate('mybag_promotioncentre_lable_usePromotionCodeOreCoupon')}
      onClose={() => props.onCloseEnd()}
      button={{
        label: I18n.translate('mybag_promotioncentre_button_confirm'),
        isBusy: requests.busyWith !== undefined,
        onPress: confirm,
      }}
    >
      <CustomText variant="caption" color="textMuted">
        {I18n.translate(
          SHOW_BANK_PROMOTION
            ? 'mybag_promotioncentre_label_codeAndBankOffer'
            : 'mybag_promotioncentre_lable_youCanOnlyUseOnePromotionPerOrder',
        )}
      </CustomText>
      {takesCode && <PromotionCode cart={cart} requests={requests} {...promotions} />}
      {order.map((name) => (
        <Fragment key={name}>{panels[name]}</Fragment>
      ))}
      {order.length < Object.keys(panels).length && <SkeletonList count={2} />}
    </ModalSheet>
  );
}
