import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { UXCam } from '@/platform/uxcam';
import { MemberSession, MemberType } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { AccountImages } from '../account-images';
import { openWebPage } from '../web-pages';
import { handleSignup } from './sign-up-entry';

/** The name that Apple's sign-in sends for users who have hidden theirs. */
const HIDDEN_NAME = 'APPLEUSER';

const openProfile = () =>
  NavigationService.navigate('my_account_setting_myaccountdetail', { isFromThankYouPage: false });

function Greeting() {
  // The sign-in's copy of the profile is shown until the tab has loaded its own.
  const profile = useAppSelector(({ profile }) =>
    profile.userWsDTO?.name ? profile.userWsDTO : MemberSession.getUserProfile(),
  );
  const { firstName, lastName } = profile?.defaultAddress ?? {};
  const name = firstName === HIDDEN_NAME || lastName === HIDDEN_NAME ? '' : (profile?.name ?? '');
  return (
    <CustomText {...TestIds.testID(TestIds.topSignUp)} role="heading" variant="title" numberOfLines={1} shouldUxcamBlur>
      {I18n.translate('myAccount_label_welcome', { R1: name }).trim()}
    </CustomText>
  );
}

function WelcomeTag({ isElite }: { isElite: boolean }) {
  const entry = useAppSelector(({ app }) =>
    app.staticContentList?.find(
      ({ category, key }) => category?.toLowerCase() === 'my_account' && key?.toLowerCase() === 'welcome_message',
    ),
  );
  if (!entry?.title) return null;
  const ink = isElite ? 'textOnDark' : 'text';
  return (
    <CustomTouchableOpacity
      role="link"
      hitSlop={12}
      onPress={() => openWebPage(entry.value, entry.title)}
      style={[styles.tag, { backgroundColor: isElite ? Palette.action : Palette.highlight }]}
    >
      <CustomText variant="tag" color={ink} numberOfLines={1} style={styles.shrinks}>
        {entry.title}
      </CustomText>
      <AppImage source={Images.mini_arrow()} tintColor={Palette[ink]} style={styles.tagArrow} />
    </CustomTouchableOpacity>
  );
}

const Invitation = () => (
  <CustomTouchableOpacity {...TestIds.testID(TestIds.topSignUp)} onPress={handleSignup} style={styles.invitation}>
    <View style={styles.texts}>
      <CustomText variant="title">{I18n.translate('myAccount_button_clickToSignup')}</CustomText>
      <CustomText variant="caption" color="textSecondary">
        {I18n.translate('login_label_benefits')}
      </CustomText>
    </View>
    <AppImage source={Images.icon_arrow_right_black()} style={styles.arrow} />
  </CustomTouchableOpacity>
);

/** The photo and the greeting; for a guest both lead to the registration. */
export function AccountBarModule({ memberType }: { memberType: MemberType }) {
  const photo = useAppSelector(({ profile }) => profile.profileImage?.image);
  // Until the profile has arrived, the member type is that of a guest.
  const isGuest = !useAppSelector(MemberSession.isLogin);
  return (
    <View style={styles.row}>
      <CustomTouchableOpacity
        {...TestIds.testID(TestIds.viewMyProfile)}
        hitSlop={2}
        aria-label={I18n.translate(isGuest ? 'myAccount_button_clickToSignup' : 'myAccount_setting_profile')}
        onPress={isGuest ? handleSignup : openProfile}
      >
        <AppImage
          ref={UXCam.occludeSensitiveView}
          source={photo && !isGuest ? { uri: photo } : AccountImages.ic_default_profile()}
          webp={false}
          style={styles.photo}
        />
      </CustomTouchableOpacity>
      {isGuest ? (
        <Invitation />
      ) : (
        <View style={styles.texts}>
          <Greeting />
          <WelcomeTag isElite={memberType === MemberType.elite} />
        </View>
      )}
    </View>
  );
}

const PHOTO = Theme.zeplinSize(40);
const TAG = Theme.zeplinSize(20);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  invitation: {
    flex: 1,
    minHeight: Theme.zeplinSize(60),
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
  },
  texts: { flex: 1, gap: 2 },
  arrow: { width: 20, height: 20 },
  tag: {
    maxWidth: '100%',
    minHeight: TAG,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: Spacing.smaller,
    borderRadius: TAG / 2,
  },
  shrinks: { flexShrink: 1 },
  tagArrow: { width: 12, height: 12 },
});
