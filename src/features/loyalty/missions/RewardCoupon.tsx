import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { Mission } from '@/records/mission';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { rewardKind } from './mission-rules';

/** The rewards of a mission, side by side. */
export function RewardCoupon({ mission, isLast }: { mission: Mission; isLast: boolean }) {
  const kind = rewardKind(mission, isLast);
  const rewards = mission.rewards?.length ? mission.rewards : [{}];
  return (
    <View style={styles.coupon}>
      <CustomText variant="captionStrong" color="price" style={styles.centred}>
        {I18n.translate('rewards_card_coupon_title')}
      </CustomText>
      <View style={styles.columns}>
        {rewards.map(({ detail, detail2 }, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: rewards have no id
          <View key={at} style={[styles.column, at > 0 && styles.parted]}>
            {kind && <AppImage source={PageImages[`rewards_${kind}_icon`]()} />}
            <CustomText variant="title" style={styles.centred}>
              {detail}
            </CustomText>
            <CustomText variant="caption" color="textSecondary" style={styles.centred}>
              {detail2}
            </CustomText>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  coupon: {
    padding: Spacing.small,
    gap: Spacing.smaller,
    borderWidth: Spacing.hairline,
    borderStyle: 'dashed',
    borderColor: Palette.price,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.priceTint,
  },
  columns: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center', paddingHorizontal: Spacing.smallest, gap: Spacing.smallest },
  parted: { borderLeftWidth: Spacing.hairline, borderLeftColor: Palette.border },
  centred: { textAlign: 'center' },
});
