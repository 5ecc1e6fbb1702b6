import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { getMShareDomain, shareTypes } from '@/config/share-links';
import { ShareHelper } from '@/flows/share-helper';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { CopyRow } from '../CopyRow';

/** The member's referral code, to copy or to send to a friend. */
export default function FriendGetFriendPage() {
  const profile = useAppSelector(MemberSession.getUserProfile);
  const codes = profile?.invitationCodes ?? [];
  const invitation = codes.find(({ type }) => type === 'FRIEND_GET_FRIEND');
  const code = invitation?.code ?? '';
  // A member who only has codes of other programmes is promised no reward.
  const isOffered = profile && (invitation || codes.length === 0);
  const title = MessageCatalogue.getMessage('FGF_TITLE');
  const content = MessageCatalogue.getMessage('FGF_CONTENT');

  function share(): void {
    const link = getMShareDomain(shareTypes.mShareREGI, encodeURIComponent(code));
    ShareHelper.openShare(
      `${title}\n \n${content}\n \n${link} \n  \n${I18n.translate('friend_share_code', { R1: code })}`,
      title,
    );
  }

  return (
    <Screen
      title={I18n.translate('friend_get_friend_title')}
      ground="page"
      isPadded
      button={code !== '' && { label: I18n.translate('friend_share_referral_code'), onPress: share }}
    >
      <View style={styles.panel}>
        <AppImage source={PageImages.image_friend_get_friend()} />
        {isOffered && (
          <>
            <CustomText variant="title" role="heading" style={styles.centred}>
              {title}
            </CustomText>
            <CustomText variant="body" color="textSecondary" style={styles.centred}>
              {content}
            </CustomText>
          </>
        )}
      </View>
      <Card>
        {code ? (
          <CopyRow label={I18n.translate('friend_share_referral_code')} value={code} />
        ) : (
          <CustomText variant="body">{I18n.translate('friend_label_noCode')}</CustomText>
        )}
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: Spacing.smaller, padding: Spacing.base },
  centred: { textAlign: 'center' },
});
