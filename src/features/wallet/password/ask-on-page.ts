import { NavigationService } from '@/navigation/navigation-service';
import type { OperationType, PasswordPageParams } from './types';

type PasswordPage = 'TolvarypayPasscodeSetupPage' | 'TolvarypayPasswordBindingPage';

/**
 * Resolves once the page has closed: with the password, or with undefined when the member has left. It observes the
 * stack and not the page, which may be left before its code has loaded.
 */
export function askOnPage(page: PasswordPage, type: OperationType): Promise<string | undefined> {
  const navigator = NavigationService.navigationRef.current;
  if (!navigator) return Promise.resolve(undefined);
  return new Promise((resolve) => {
    let accepted: string | undefined;
    function onSuccess(password: string): void {
      accepted = password;
      NavigationService.goBack();
    }
    const isOwn = ({ params }: { params?: Partial<PasswordPageParams> }) => params?.onSuccess === onSuccess;
    NavigationService.push(page, { type, onSuccess });
    const stopWatching = navigator.addListener('state', () => {
      if (navigator.getRootState()?.routes.some(isOwn)) return;
      stopWatching();
      resolve(accepted);
    });
  });
}
