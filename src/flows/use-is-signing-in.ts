import { useNavigationState } from '@react-navigation/native';
import { countSignInPages } from '@/navigation/sign-in';

/** Whether a sign-in or a registration is open over this screen. Until it is over, its tokens may be taken back. */
export const useIsSigningIn = (): boolean => useNavigationState((state) => countSignInPages(state) > 0);
