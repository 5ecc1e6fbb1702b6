/*
 * Connects the social buttons and the Facebook question to the sign-in functions. A press goes
 * through the run that the page supplies, and the start data tells those functions where the
 * attempt began. When Facebook's answer belongs to a new customer, the promise resolves with a
 * newcomer; keeping it in the state opens the sheet, whose answers either open the link page or
 * start a second attempt.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { withContentAddress } from '@/flows/with-content-address';
import { NavigationService } from '@/navigation/navigation-service';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { RunAttempt } from '../chain/use-sign-in';
import { FBCustomizeAlert } from './FBCustomizeAlert';
import { FBwithAppleIcon } from './FBwithAppleIcon';
import {
  type Newcomer,
  openAccountWithFacebook,
  openLinkPage,
  type SocialStart,
  signInWithApple,
  signInWithFacebook,
} from './social-sign-in';

/** The social networks that the market offers, and the question that may follow Facebook's answer. */
export function SocialSignIn({ run, ...start }: SocialStart & { run: RunAttempt }) {
  // This one value is both the sheet's content and its open flag: undefined means closed.
  const [newcomer, setNewcomer] = useState<Newcomer>();
  const hasApple = Boolean(BuConfigFlags.isAppleSignInEnable());
  const hasFacebook = Boolean(BuConfigFlags.isFacebookSignInEnable());
  // On Registers the market's facts decide; on the other pages one enabled network is enough. The
  // early return must stay below useState, because hooks have to run in the same order on each
  // render.
  const isOffered = start.page === 'Registers' ? !marketFacts().lacksSocialSignIn : hasApple || hasFacebook;
  if (!isOffered) return null;
  const heading = start.page === 'VerifyMobile' ? 'sign_up_label_signup_with' : 'sign_up_continue_with';

  // Clearing the state does not change the newcomer constant of this render, so go still receives
  // it. Clearing comes first so that a newcomer resolved by the new attempt is not wiped out.
  const decide = (go: (who: Newcomer) => void) => () => {
    setNewcomer(undefined);
    if (newcomer) go(newcomer);
  };
  // The sheet is hidden while the page is open, and returns afterwards.
  const read = (key: string, title: string) => () => {
    // The callback below still holds the newcomer from the render in which the link was pressed,
    // and puts it back without asking Facebook again.
    setNewcomer(undefined);
    withContentAddress(key, (url) => {
      setNewcomer(newcomer);
      NavigationService.push('Webview', { url, title: I18n.translate(title) });
    });
  };

  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <View style={styles.line} />
        <CustomText variant="caption" color="textMuted">
          {I18n.translate(heading)}
        </CustomText>
        <View style={styles.line} />
      </View>
      <FBwithAppleIcon
        shouldShowApple={hasApple}
        shouldShowFB={hasFacebook}
        onApplePress={() => run(() => signInWithApple(start))}
        onFBPress={() => run(() => signInWithFacebook(start).then(setNewcomer))}
      />
      <FBCustomizeAlert
        displayAlert={Boolean(newcomer)}
        email={newcomer?.email ?? ''}
        onPressPositiveButton={decide((who) => openLinkPage(start, who, ''))}
        onPressNegativeButton={decide((who) => run(() => openAccountWithFacebook(start, who).then(setNewcomer)))}
        onPressTANDCButton={read('REG_TNC', 'checkout_main_label_tnc2')}
        onPressPolicyButton={read('REG_PRIVACY_POLICY', 'label_privacy_policy')}
        onClose={() => setNewcomer(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.small },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  line: { flex: 1, height: 1, backgroundColor: Palette.divider },
});
