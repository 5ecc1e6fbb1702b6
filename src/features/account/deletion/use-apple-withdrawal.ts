import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState, Platform } from 'react-native';
import { confirm } from '@/alerts/confirm';
import { I18n } from '@/config/language/i18n';
import { AppleSignInHelper } from '@/features/login';
import { openSettings } from '@/platform/open-address';
import { MemberSession } from '@/session/member-session';

const signsInWithApple = () =>
  Platform.OS === 'ios' && MemberSession.getUserProfile()?.socialMediaLogins?.some(({ type }) => type === 'APPLE');

/** An app may open its own settings only, so the way from there to the Apple account is explained. */
const offerSettings = () =>
  confirm({
    message: I18n.translate('myAccount_delete_apple'),
    no: I18n.translate('general_cancel'),
    yes: I18n.translate('permission_setting'),
  });

/**
 * Returns a function that runs `proceed`. A member with an Apple sign-in is first sent to the phone's settings to
 * revoke it; `proceed` runs when they come back having done so.
 */
export function useAppleWithdrawal(proceed: () => void): () => Promise<void> {
  const isAway = useRef(false);
  const onReturn = useEffectEvent(async () => {
    if (!isAway.current) return;
    isAway.current = false;
    if ((await AppleSignInHelper.getCredentialState()) !== 'authorised') proceed();
  });
  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => state === 'active' && onReturn());
    return () => listener.remove();
  }, []);

  return async () => {
    if (!signsInWithApple()) return proceed();
    if (!(await offerSettings())) return;
    isAway.current = true;
    openSettings();
  };
}
