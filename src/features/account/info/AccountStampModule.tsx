import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { NavigationService } from '@/navigation/navigation-service';
import type { EStampAccount } from '@/records/coupon';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Typography } from '@/ui/tokens/design-tokens';

const BLANK = '\u00a0';

/** As high as a card, so that the menu below does not shift when the stamps arrive. */
export const StampRoom = () => (
  <View aria-hidden style={styles.card}>
    <CustomText variant="headline">{BLANK}</CustomText>
  </View>
);

/** A card for each campaign in which the member collects stamps. */
export function AccountStampModule({ data }: { data: EStampAccount[] }) {
  const leadsOn = !marketFacts().mayCloseStamps || BuConfigFlags.isAbleToLandOnEstamp();
  return (
    <SideScroll style={styles.strip} contentContainerStyle={styles.cards}>
      {data.map(({ accountId, name, balance }) => (
        <CustomTouchableOpacity
          key={accountId}
          disabled={!leadsOn}
          onPress={() => NavigationService.navigate('EStampMainPage', { accountId })}
          style={styles.card}
        >
          <AppImage source={Images.icon_estamp()} style={styles.icon} />
          <View style={styles.texts}>
            <CustomText isTiny variant="captionStrong" numberOfLines={2} style={styles.small}>
              {name}
            </CustomText>
            <CustomText isTiny variant="caption" color="textMuted" style={styles.small}>
              {I18n.translate('myAccount_eStamp_label_estampBalance')}
            </CustomText>
          </View>
          <CustomText variant="headline" color="price">
            {String(balance ?? '')}
          </CustomText>
        </CustomTouchableOpacity>
      ))}
    </SideScroll>
  );
}

const styles = StyleSheet.create({
  strip: { marginHorizontal: -Spacing.base },
  cards: { flexGrow: 1, gap: Spacing.smaller, paddingHorizontal: Spacing.base },
  card: {
    width: 260,
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    paddingVertical: Spacing.small,
    paddingHorizontal: Spacing.base,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  icon: { width: 28, height: 28 },
  texts: { flex: 1 },
  small: { fontSize: Typography.zeplin.font10 },
});
