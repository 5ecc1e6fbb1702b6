import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { AccountExpirePointBarModule } from '@/features/account';
import { NavigationService } from '@/navigation/navigation-service';
import { UXCam } from '@/platform/uxcam';
import type { PointBalance } from '@/records/points';
import { priceText } from '@/rules/product/currency';
import { MemberSession, MemberType } from '@/session/member-session';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { Points } from './Points';
import { lotsOf } from './point-rules';
import { pointsIn } from './requests';

interface Props {
  balance: PointBalance;
  cardNumber?: string;
  /** Shows the date of the balance. */
  dateLine: string;
}

/** The member's card, their points with their value, and when these expire. */
export function ProgrammeHeader({ balance, cardNumber = '', dateLine }: Props) {
  const type = MemberSession.getMemberType();
  const isVip = type === MemberType.pointroveVIP;
  const face = isVip || type === MemberType.elite ? Images.hk_new_pointrove_card_vip : Images.hk_new_pointrove_card;
  const worth = priceText(balance.pointBalanceInformation?.overallAllowRedeemMoney) ?? 0;
  return (
    <Card>
      <CustomText variant="bodyStrong" shouldUxcamBlur>
        {I18n.translate('myAccount_pointBalanceTransaction_label_card', { R1: cardNumber })}
      </CustomText>
      <View style={styles.row}>
        <AppImage source={face()} resizeMode="contain" style={styles.face} />
        <View ref={UXCam.occludeSensitiveView} style={styles.figures}>
          <CustomText variant="caption" color="textSecondary">
            {I18n.translate('myAccount_pointBalanceTransaction_label_MemberPoint')}
          </CustomText>
          <Points points={pointsIn(balance)} variant="display" color={isVip ? 'warning' : 'accent'} />
          <CustomText variant="caption" color="textMuted">
            {dateLine}
          </CustomText>
          <CustomText variant="captionStrong">
            {I18n.translate('myAccount_pointBalanceTransaction_label_equalTo', { R1: worth })}
          </CustomText>
        </View>
      </View>
      <AccountExpirePointBarModule
        data={lotsOf(balance)[0]}
        isVip={isVip}
        onClick={() => NavigationService.navigate('PointroveExpiryDatePage')}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.base },
  face: { width: Theme.zeplinSize(128), height: Theme.zeplinSize(80) },
  figures: { flex: 1 },
});
