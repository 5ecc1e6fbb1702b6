import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import type { EStampCampaign } from '@/records/estamp-campaign';
import { IconButton } from '@/ui/buttons/IconButton';
import { Divider } from '@/ui/layout/Divider';
import { Screen } from '@/ui/layout/Screen';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { CampaignFacts } from '../CampaignFacts';
import { openCampaign } from '../campaign-links';
import { EStampCircleIcon } from '../EStampCircleIcon';
import { cellCount, STAMPS_IN_A_ROW, stampCardStatus } from '../stamp-rules';
import { useBalance } from '../use-campaigns';

function StampCard({ item }: { item: EStampCampaign }) {
  const balance = useBalance(item);
  const stamps = Array.from({ length: cellCount(balance) }, (_, index) => index + 1);
  return (
    <View style={styles.ticket}>
      <View style={styles.part}>
        <CampaignFacts campaign={item} status={stampCardStatus(item, Date.now())} />
        <IconButton
          icon={Images.icon_arrow_right_black()}
          label={I18n.translate('estamp_detail_label')}
          onPress={() => openCampaign(item)}
        />
      </View>
      <View style={styles.perforation}>
        <View style={styles.notch} />
        <Divider style={styles.fills} />
        <View style={styles.notch} />
      </View>
      {/* The total below says the same to a screen reader. */}
      <View aria-hidden testID="stamp-grid" style={styles.grid}>
        {stamps.map((stamp) => (
          <View key={stamp} style={styles.cell}>
            {stamp <= balance ? (
              <EStampCircleIcon item={item} isInCoupon />
            ) : (
              <View style={styles.empty}>
                <CustomText variant="body" color="textMuted">
                  {String(stamp)}
                </CustomText>
              </View>
            )}
          </View>
        ))}
      </View>
      <View style={[styles.part, styles.total]}>
        <CustomText variant="bodyStrong" style={styles.fills}>
          {I18n.translate('estamp_earned2')}
        </CustomText>
        <CustomText variant="headline">{String(balance)}</CustomText>
      </View>
    </View>
  );
}

/** The stamp card of one campaign: a cell for each stamp that the member holds, and numbered ones to fill. */
export default function EStampCouponPage({ route, navigation }: ScreenProps<'EStampCouponPage'>) {
  const item = route.params?.item;
  useEffect(() => {
    if (!item) navigation.goBack();
  }, [item, navigation]);
  if (!item) return null;
  return (
    <Screen title={I18n.translate('orderHistory_detail_label_estamp')} testID="stamp-card" ground="page" isPadded>
      <StampCard item={item} />
    </Screen>
  );
}

const NOTCH = 24;
const CELL = 58;
const styles = StyleSheet.create({
  ticket: { overflow: 'hidden', borderRadius: Spacing.rounded.small, backgroundColor: Palette.surface },
  part: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller, padding: Spacing.base },
  total: { backgroundColor: Palette.accentTint },
  fills: { flex: 1 },
  perforation: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller, marginHorizontal: -NOTCH / 2 },
  notch: { width: NOTCH, height: NOTCH, borderRadius: NOTCH / 2, backgroundColor: Palette.page },
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: Spacing.smaller },
  cell: {
    width: `${100 / STAMPS_IN_A_ROW}%`,
    height: CELL + Spacing.base,
    alignItems: 'center',
    justifyContent: 'center',
  },
  empty: {
    width: CELL,
    height: CELL,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Palette.border,
    borderRadius: CELL / 2,
  },
});
