import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { GlowscanRoutineEntry } from '@/records/skin-analysis';
import { formatMoney } from '@/rules/product/currency';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { disc } from '@/ui/pictures/compose';
import { Images } from '@/ui/pictures/images';
import * as icons from '@/ui/pictures/page-icons';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { routineSteps } from '../helper/products';
import { openProduct } from '../result/result-events';
import type { Look } from './day-or-night';

const sun = disc(icons.sun, '#FFD66B', Palette.text);
const moon = disc(icons.moon, '#4A5FA8', Palette.textOnDark);

interface Props {
  routine: GlowscanRoutineEntry;
  isForDay: boolean;
  look: Look;
}

/** The steps of one routine, each with its product. */
export function RoutineCard({ routine, isForDay, look }: Props) {
  const steps = routineSteps.flatMap((step) => {
    const { detail, brandCode } = routine[step] ?? {};
    return detail?.sku ? { step, sku: detail.sku, detail, brandCode } : [];
  });
  return (
    <View style={[styles.card, { backgroundColor: look.card }]}>
      <View style={styles.row}>
        <AppImage source={isForDay ? sun : moon} style={styles.sign} />
        <CustomText role="heading" variant="title" style={{ color: look.ink }}>
          {I18n.translate(isForDay ? 'skinResult_routine_day' : 'skinResult_routine_night')}
        </CustomText>
      </View>
      {steps.map(({ step, sku, detail, brandCode }, at) => (
        <CustomTouchableOpacity
          key={step}
          role="link"
          testID="routineProduct"
          onPress={() =>
            openProduct(sku, { item_name: detail.name, item_brand: brandCode, price: detail.ecommerce?.price })
          }
          style={styles.row}
        >
          <AppImage source={{ uri: detail.packshotImageUrl }} resizeMode="contain" style={styles.picture} />
          <View style={styles.words}>
            <CustomText variant="captionStrong" style={{ color: look.accent }}>
              {`${at + 1} · ${I18n.translate(`skinResult_step_${step}`)}`}
            </CustomText>
            <CustomText variant="body" numberOfLines={2} style={{ color: look.ink }}>
              {detail.name}
            </CustomText>
            <CustomText variant="bodyStrong" style={{ color: look.price }}>
              {formatMoney(Number(detail.ecommerce?.price))}
            </CustomText>
          </View>
          <AppImage source={Images.glowscan_btn_arrow_right_white()} tintColor={look.soft} style={styles.arrow} />
        </CustomTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: Theme.zeplinSize(342),
    minHeight: Theme.zeplinSize(550),
    gap: Spacing.small,
    padding: Spacing.base,
    borderRadius: Spacing.rounded.base,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  sign: { width: 36, height: 36 },
  picture: { width: 64, height: 64, borderRadius: Spacing.rounded.small, backgroundColor: Palette.page },
  words: { flex: 1 },
  arrow: { width: 18, height: 18 },
});
