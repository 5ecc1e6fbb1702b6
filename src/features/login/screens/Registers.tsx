/*
 * Renders the page from which a guest goes on to sign-up, to the password page, to a social
 * network or to the member card entry. The route's params are passed along each of these ways, so
 * the page wanted after the sign-in is not lost. Attempts share one run from useSignIn, which both
 * SocialSignIn and the card row use, and isBusy from the same hook holds back the close, sign-up
 * and login presses. The market in the store picks the picture and decides whether the card row is
 * shown.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { passwordPage } from '@/navigation/sign-in';
import { FacebookLogin } from '@/platform/facebook-login';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { ListRow } from '@/ui/layout/ListRow';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { useSignIn } from '../chain/use-sign-in';
import { welcomePicture } from '../pictures';
import { openMemberCardSignUp, openSignUp } from '../registration-entries';
import { SocialSignIn } from '../social/SocialSignIn';

/** For guests who need an account: offers to sign up and to sign in. */
export default function SignUpOrLogin({ route, navigation }: ScreenProps<'Registers'>) {
  // The route may be opened without params. The empty object lets openLogin destructure it and
  // gives the other entries an object in any case.
  const params = route.params ?? {};
  const market = useAppSelector((state) => state.store.region);
  const { isBusy, run } = useSignIn();
  // The shopper chooses their Facebook account again: the last one may have been somebody else's.
  useEffect(() => FacebookLogin.logOut(), []);

  // A press while an attempt is running is dropped before the event is sent, so the log counts
  // only presses that lead to the password page.
  function openLogin(): void {
    if (isBusy) return;
    FaEventLog.sendFAEventLog(FaEventName.LOGIN);
    // A missing screenName counts as Home. With {} the password page is navigated to and this page
    // stays beneath it; with screenName 'Account' the password page replaces this one, so going
    // back does not return here.
    const { screenName = 'Home' } = params;
    if (screenName === 'Home') NavigationService.navigate(passwordPage(), params);
    else NavigationService.replace(passwordPage(), params);
  }

  // This page has no control for staying signed in, so SocialSignIn is given rememberMe as true.
  // The card row needs no isBusy check of its own, because its press goes through run.
  return (
    <Screen
      testID="Registers"
      title={I18n.translate('login_title_join')}
      back="close"
      onBack={() => isBusy || navigation.goBack()}
      isPadded
    >
      <View style={styles.welcome}>
        <View style={styles.stage}>
          <AppImage source={welcomePicture(market)} resizeMode="contain" style={StyleSheet.absoluteFill} />
        </View>
        <AppImage source={Images.icon_tolvaryLogo()} style={styles.logo} />
        <CustomText variant="headline" style={styles.centred}>
          {I18n.translate('login_label_welcome')}
        </CustomText>
        <CustomText variant="body" color="textSecondary" style={styles.centred}>
          {I18n.translate('login_label_benefits')}
        </CustomText>
      </View>
      <View style={styles.buttons}>
        <Button
          kind="secondary"
          label={I18n.translate('sign_up')}
          onPress={() => isBusy || openSignUp(params)}
          testId={TestIds.buttonSignUp}
          style={styles.half}
        />
        <Button label={I18n.translate('login')} onPress={openLogin} testId={TestIds.buttonLogin} style={styles.half} />
      </View>
      <SocialSignIn page="Registers" params={params} rememberMe run={run} />
      {!marketFacts(market).hasPointrove && (
        <ListRow
          icon={Images.icon_new_membercard()}
          title={I18n.translate('sign_up_have_member_card_text')}
          onPress={() => run(() => openMemberCardSignUp(params))}
          style={styles.card}
        />
      )}
    </Screen>
  );
}

/**
 * The picture fills its stage absolutely and adds nothing to the layout, so the stage's height
 * comes from flexGrow between 96 and the scaled 240.
 */
const styles = StyleSheet.create({
  welcome: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.smaller },
  stage: { flexGrow: 1, alignSelf: 'stretch', minHeight: 96, maxHeight: Theme.zeplinSize(240) },
  logo: { width: 36, height: 36 },
  centred: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: Spacing.small },
  half: { flex: 1, paddingHorizontal: Spacing.small },
  card: { borderRadius: Spacing.rounded.small, backgroundColor: Palette.accentTint },
});
