import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing } from '@/ui/tokens/design-tokens';
import { AccountImages } from '../account-images';
import { statutoryStatus } from './figures';

const plain = { ground: 'rgb(133,236,233)', ink: 'rgb(11,101,109)' };
const gold = { ground: 'rgba(206,152,14,0.25)', ink: Colors.muddyBrown };

/** Confirms the discount of a senior citizen or a person with a disability. */
export function StatutoryStatus({ isGold }: { isGold: boolean }) {
  const status = useAppSelector(() => statutoryStatus(MemberSession.getUserProfile()?.userGroups));
  if (!status) return null;
  const { ground, ink } = isGold ? gold : plain;
  return (
    <View style={[styles.line, { backgroundColor: ground }]}>
      <AppImage source={AccountImages.ic_status_checked()} tintColor={ink} style={styles.icon} />
      <CustomText variant="captionStrong" shouldUxcamBlur style={[styles.text, { color: ink }]}>
        {I18n.translate('myAccount_enjoy_sc_and_pwd_status_label', { R1: status })}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smaller,
    paddingVertical: Spacing.smaller,
    paddingHorizontal: Spacing.small,
    borderRadius: Spacing.rounded.tiny,
  },
  icon: { width: 18, height: 18 },
  text: { flex: 1 },
});
