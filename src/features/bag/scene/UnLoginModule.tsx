import { I18n } from '@/config/language/i18n';
import { askToSignIn } from '@/navigation/sign-in';
import { CartSelectors } from '@/store/cart-selectors';
import { dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';

/** Guests can fill a bag, but see it only after signing in. */
export function UnLoginModule({ isSkinAnalyzer }: { isSkinAnalyzer?: boolean }) {
  const count = useAppSelector(CartSelectors.bagCount);
  const signIn = () => {
    dispatch(LoginActions.setAfterLoginToPage('Cart'));
    askToSignIn(null, { screenName: 'Cart', isSkinAnalyzer });
  };
  return (
    <EmptyState
      picture={PageImages.icon_mybag_empty()}
      title={count > 0 ? I18n.translate('mybag_label_itemsWaiting', { count }) : undefined}
      text={I18n.translate('mybag_label_pleaseSignUp')}
      button={{ label: I18n.translate('mybag_label_signUp'), onPress: signIn }}
    />
  );
}
