import { I18n } from '@/config/language/i18n';
import { askToSignIn } from '@/navigation/sign-in';
import { Images } from '@/ui/pictures/images';
import { EmptyState } from '@/ui/states/EmptyState';

/** What a guest sees in place of a member's coupons. */
export const SignInForCoupons = () => (
  <EmptyState
    picture={Images.view_coupon()}
    text={I18n.translate('promotion_ecoupon_label_pleaseLogin')}
    button={{ label: I18n.translate('promotion_ecoupon_button_login'), onPress: () => askToSignIn(null) }}
  />
);
