import { Images } from '@/ui/pictures/images';
import { EmptyState } from '@/ui/states/EmptyState';
import { signInOffer } from '../sign-in-offer';

export const SignInForCoupons = () => (
  <EmptyState {...signInOffer(Images.view_coupon(), 'promotion_ecoupon_label_pleaseLogin')} />
);
