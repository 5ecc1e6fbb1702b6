import { I18n } from '@/config/language/i18n';
import { askToSignIn } from '@/navigation/sign-in';
import type { ImageSource } from '@/ui/media/image-source';
import type { EmptyStateProps } from '@/ui/states/EmptyState';

export const signInButton = () => ({
  label: I18n.translate('promotion_ecoupon_button_login'),
  onPress: () => askToSignIn(null),
});

/** Shown to a guest instead of a member's coupons or stamps. */
export const signInOffer = (picture: ImageSource, text: string): EmptyStateProps => ({
  picture,
  text: I18n.translate(text),
  button: signInButton(),
});
