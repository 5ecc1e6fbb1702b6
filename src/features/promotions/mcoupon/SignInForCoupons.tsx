import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';
import { signInOffer } from '../sign-in-offer';

export const SignInForCoupons = () => (
  <EmptyState {...signInOffer(PageImages.view_coupon(), 'promotion_ecoupon_label_pleaseLogin')} />
);
