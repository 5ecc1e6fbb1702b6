import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { openPointHistory } from '@/features/loyalty';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { formatPoints } from '@/ui/text/format-points';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { loadPoints, pointBalance } from '../member-card/points';

/** The balance on the card, which opens its history. An unknown balance is shown as a dash, never as 0. */
export function PointsFigure() {
  const balance = useAppSelector(pointBalance);
  const hasFailed = useAppSelector(({ points }) => Boolean(points.error)) && !balance;
  const worth = balance?.overallAllowRedeemMoney?.formattedValue;
  const caption = worth
    ? I18n.translate('myAccount_info_label_pointsWorth', { amount: worth })
    : I18n.translate(hasFailed ? 'myAccount_info_label_pointsFailed' : 'pointrove_point');
  return (
    <CustomTouchableOpacity
      testID="account-points"
      onPress={hasFailed ? loadPoints : openPointHistory}
      style={styles.area}
    >
      <View style={styles.figure}>
        <CustomText variant="display" color="textOnDark" shouldUxcamBlur>
          {balance ? formatPoints(balance.overallPointsBalance) : '–'}
        </CustomText>
        <AppImage
          source={hasFailed ? Images.icon_refresh() : Images.mini_arrow()}
          tintColor={Palette.textOnDark}
          style={styles.icon}
        />
      </View>
      <CustomText variant="caption" color="textOnDark" shouldUxcamBlur>
        {caption}
      </CustomText>
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, flexShrink: 1 },
  figure: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  icon: { width: 18, height: 18 },
});
