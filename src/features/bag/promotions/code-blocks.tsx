import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import { announce } from '@/platform/announce';
import type { AppliedVoucherDetail, CartWsDTO } from '@/records/cart';
import { getSeparateOvraVouhcersTypes } from '@/rules/bag/deductions';
import { CouponEnums } from '@/rules/coupons/coupon-enums';
import { ask } from '@/store/ask';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import type { RootState } from '@/store/root-reducer';
import { useAppSelector } from '@/store/use-app-selector';
import { ListRow } from '@/ui/layout/ListRow';
import { Images } from '@/ui/pictures/images';
import { useLoad } from '@/ui/states/page-load';
import { TestIds } from '@/ui/test-ids';
import { AppliedCodes } from './AppliedCodes';
import { CodeField } from './CodeField';
import { removeCode, removeReferralCode, reportPromotionCode } from './code-requests';
import { SheetBlock } from './SheetBlock';
import type { SheetRequests } from './use-sheet-requests';

interface Props {
  cart: CartWsDTO;
  requests: SheetRequests;
}

/** The cart's codes of one kind: as they were when the sheet opened, with the sheet's own changes. */
export function useCodes(kind: 'isPromotionCode' | 'isCoupon' | 'isReferralCode', { cart, requests }: Props) {
  const [codes, setCodes] = useState(() => getSeparateOvraVouhcersTypes(cart)[kind]);
  const takeOff = async (code: AppliedVoucherDetail) => {
    await (kind === 'isReferralCode' ? removeReferralCode(code) : removeCode(code));
    setCodes((all) => all.filter(({ voucherCode }) => voucherCode !== code.voucherCode));
  };
  const add = (code: AppliedVoucherDetail) => {
    setCodes((all) => [...all, code]);
    announce(`${I18n.translate('bank_promotion_btn_applied')}, ${code.description || code.voucherCode}`);
  };
  return {
    codes,
    add,
    remove: (code: AppliedVoucherDetail) => requests.run('removal', () => takeOff(code), showFailure),
  };
}

type Codes = ReturnType<typeof useCodes>;

/** These hide the row. The page behind it decides which coupons can be used. */
const over: string[] = Object.values(CouponEnums.VoucherStatus);
const hasUsableCoupon = ({ ecouponvouchers }: RootState) =>
  Boolean(ecouponvouchers.couponListWsDTO?.vouchers?.some(({ status = '' }) => !over.includes(status)));

function couponLabel({ type, voucherSourceType, description, code }: AppliedVoucherDetail, cart: CartWsDTO) {
  if (type !== 'COUPON' || voucherSourceType !== 'E_WALLET') return description || code;
  return `${I18n.translate('eWallet_cart_coupon_label')} ${cart.ovraCouponAmount?.formattedValue ?? ''}`.trim();
}

/** The cart's coupons, and whether there is anything to show: one of them, or one that the member can use. */
export function useCoupons(props: Props) {
  const coupons = useCodes('isCoupon', props);
  const holdsCoupon = useAppSelector(hasUsableCoupon);
  const load = useLoad(() => ask((done, failed) => ECouponVoucherActions.getUsersUserIdCoupons(done, failed)));
  const hasCoupons = holdsCoupon || coupons.codes.length > 0;
  return { ...coupons, hasCoupons, isLoading: load.status === 'loading' && !hasCoupons };
}

export function PromotionCode({ cart, requests, codes, add, remove }: Props & Codes) {
  const title = I18n.translate('mybag_promotioncentre_lable_promotionCode');
  const applied = (code: AppliedVoucherDetail) => {
    reportPromotionCode(cart);
    add(code);
  };
  return (
    <SheetBlock icon={Images.icon_promotionCode()} title={title}>
      {codes.length > 0 ? (
        <AppliedCodes codes={codes} labelOf={(code) => code.description} onRemove={remove} />
      ) : (
        <CodeField
          label={I18n.translate('mybag_promotioncentre_lable_typeYourPromotionCode')}
          name={title}
          testId={TestIds.viewInputPromoCode}
          requests={requests}
          onApplied={applied}
        />
      )}
    </SheetBlock>
  );
}

export function Coupons({ cart, requests, codes, remove, onOpen }: Props & Codes & { onOpen: () => void }) {
  return (
    <View>
      <ListRow
        icon={Images.icon_ecoupon()}
        title={I18n.translate('mybag_promotioncentre_lable_eCoupon')}
        testId={TestIds.viewCoupon}
        onPress={() => requests.busyWith === undefined && onOpen()}
        style={styles.row}
      />
      <AppliedCodes codes={codes} labelOf={(code) => couponLabel(code, cart)} onRemove={remove} />
    </View>
  );
}

export function ReferralCode(props: Props) {
  const { codes, add, remove } = useCodes('isReferralCode', props);
  const title = I18n.translate('promotion_bottom_sheet_refferral_code');
  return (
    <SheetBlock icon={Images.icon_referralCode()} title={title}>
      {codes.length > 0 ? (
        <AppliedCodes codes={codes} labelOf={(code) => code.voucherCode} onRemove={remove} />
      ) : (
        <CodeField
          label={I18n.translate('mybag_promotioncentre_label_referral_code_placeholder')}
          name={title}
          requests={props.requests}
          onApplied={add}
        />
      )}
    </SheetBlock>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 0 } });
