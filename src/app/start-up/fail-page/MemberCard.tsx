import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { ClipboardDeepLink } from '@/navigation/clipboard-deep-link';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { QrCode } from '@/ui/codes/QrCode';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { type MemberCardFacts, memberCardPicture } from './member-card';

function copy(memberNumber: string): void {
  ClipboardDeepLink.setContent(memberNumber);
  Toast.show(I18n.translate('myAccount_info_message_copied'));
}

interface Props extends MemberCardFacts {
  hasPicture: boolean;
  /** The height that the page has left for the code. */
  room: number;
}

/** The member's card for the till: the stores are open also when the app is not. */
export default function MemberCard({ value, memberNumber, hasPicture, room }: Props) {
  const sparks = marketFacts().hasPointrove && <AppImage source={Images.pointrove_qr_effect()} style={styles.sparks} />;
  return (
    <View style={styles.block}>
      {hasPicture && (
        <View style={styles.row}>
          {sparks}
          <AppImage source={Images[memberCardPicture()]()} style={styles.card} />
          {sparks}
        </View>
      )}
      <QrCode
        value={value}
        size={Math.min(Theme.deviceWidth - 34, room)}
        quietZone={Spacing.larger}
        aria-label={I18n.translate('splash_failPage_label_memberCard')}
      />
      <CustomTouchableOpacity
        aria-label={I18n.translate('splash_failPage_button_copyMemberNumber', { R1: memberNumber })}
        hitSlop={10}
        onPress={() => copy(memberNumber)}
        style={styles.row}
      >
        <CustomText shouldUxcamBlur style={styles.number}>{`#${memberNumber}`}</CustomText>
        <AppImage source={Images.icon_member_num_copy()} style={styles.copy} />
      </CustomTouchableOpacity>
    </View>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Spacing.smaller },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  card: { width: zeplinSize(96), height: zeplinSize(60), borderRadius: 6, boxShadow: `0 1px 6px ${Colors.black20}` },
  sparks: { width: zeplinSize(36), height: zeplinSize(36) },
  number: { fontFamily: Typography.fontFamily.medium, fontSize: Typography.zeplin.font16 },
  copy: { width: zeplinSize(18), height: zeplinSize(18) },
});
