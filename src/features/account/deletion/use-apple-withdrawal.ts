import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState, Linking, Platform } from 'react-native';
import { AppleSignInHelper } from '@/features/login';
import { openSettings } from '@/platform/open-address';
import { MemberSession } from '@/session/member-session';

const APPLE_ID_SETTINGS = 'App-Prefs:APPLE_ACCOUNT&path=PASSWORD_AND_SECURITY';

const signsInWithApple = () =>
  Platform.OS === 'ios' && MemberSession.getUserProfile()?.socialMediaLogins?.some(({ type }) => type === 'APPLE');

/**
 * Returns a function that runs `proceed`. A member with an Apple sign-in is first sent to the phone's settings to
 * revoke it; `proceed` runs when they come back having done so.
 */
export function useAppleWithdrawal(proceed: () => void): () => void {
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

  return () => {
    if (!signsInWithApple()) return proceed();
    isAway.current = true;
    Linking.openURL(APPLE_ID_SETTINGS).catch(openSettings);
  };
}
