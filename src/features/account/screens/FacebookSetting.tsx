import { StyleSheet, View } from 'react-native';
import { confirm } from '@/alerts/confirm';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import { useOneRequest } from '@/flows/use-one-request';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { AccountImages } from '../account-images';
import { linkFacebook, unlinkFacebook } from '../settings/facebook-link';

const text = (name: string) => I18n.translate(`myAccount_facebookSetting_${name}`);

const Identity = ({ username, email }: { username?: string; email?: string }) => (
  <Card style={styles.identity}>
    <AppImage source={AccountImages.ic_default_profile()} style={styles.picture} />
    <View style={styles.names}>
      <CustomText variant="bodyStrong" shouldUxcamBlur>
        {username}
      </CustomText>
      <CustomText variant="body" color="textSecondary" shouldUxcamBlur>
        {email}
      </CustomText>
    </View>
  </Card>
);

/** Links the account to a Facebook identity, or removes that link. */
export default function FacebookSetting() {
  const logins = useAppSelector(MemberSession.getUserProfile)?.socialMediaLogins;
  const identity = logins?.find(({ type }) => type === 'FACEBOOK');
  const request = useOneRequest();

  async function askToUnlink(): Promise<void> {
    const isWanted = await confirm({
      title: I18n.translate('generate_reminder'),
      message: I18n.translate('delink_facebook_account_message'),
      no: I18n.translate('general_cancel'),
      yes: I18n.translate('general_ok'),
    });
    if (isWanted) await request(unlinkFacebook, showFailure);
  }

  const button = identity
    ? { label: text('button_delinkWithFacebook'), onPress: askToUnlink }
    : { label: text('button_linkWithFacebook'), onPress: () => request(linkFacebook, showFailure) };
  return (
    <Screen testID="FacebookSetting" title={text('title')} ground="page" isPadded button={button}>
      <View style={styles.head}>
        <AppImage source={Images.icon_facebook_setting()} style={styles.logo} />
        <CustomText role="heading" variant="title" style={styles.centred}>
          {text('label_linkWithFacebookAccount')}
        </CustomText>
        <CustomText variant="body" color="textSecondary" style={styles.centred}>
          {text('label_linkSuccessful')}
        </CustomText>
      </View>
      <Card isList>
        <ListRow icon={Images.icon_link()} title={text('label_hint1')} />
        <ListRow icon={Images.icon_message()} title={text('label_hint2')} />
      </Card>
      {identity && <Identity {...identity} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: Spacing.smaller, paddingVertical: Spacing.base },
  logo: { width: 72, height: 72 },
  centred: { textAlign: 'center' },
  identity: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 48, height: 48 },
  names: { flex: 1 },
});
