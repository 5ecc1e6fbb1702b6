import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { FlashSalePriceRecord } from '@/records/product';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { type ProgressBarStatus, saleProgress } from './flash-sale-progress';

/** The position of the bar. */
export const ProgressBarType = {
  HOME_PAGE: 'HOME_PAGE',
  FLASH_SALE_LANDING_PAGE: 'FLASH_SALE_LANDING_PAGE',
  PDP: 'PDP',
} as const;
export type ProgressBarType = keyof typeof ProgressBarType;

const texts: Record<ProgressBarStatus, string> = {
  COMING_SOON: 'productTile_progress_comingSoon',
  SOLD_OUT: 'productTile_progress_soldOut',
  LAST_X_LEFT: 'productTile_progress_lastLeft',
  LAST_X: 'productTile_progress_left',
  SELLING_OUT: 'productTile_progress_sellingOut',
  SELLING_FAST: 'productTile_progress_sold',
};
const hot: ProgressBarStatus[] = ['LAST_X_LEFT', 'SELLING_OUT'];

interface Props {
  flashSalePrice?: FlashSalePriceRecord | null;
  /** ISO 8601. */
  serverTime?: string;
  progressBarType: ProgressBarType;
}

/** How much of a product is sold in its flash sale. */
export const FlashSaleProgressBar = Object.assign(
  function FlashSaleProgressBar({ flashSalePrice, serverTime, progressBarType }: Props) {
    const progress = saleProgress(flashSalePrice, serverTime);
    if (!progress) return null;
    const { status, sold, left } = progress;
    const percent = Math.round(sold * 100);
    const text = I18n.translate(texts[status], { R1: status === 'SELLING_FAST' ? percent : left });
    const isOnPage = progressBarType === 'PDP';
    const fire = hot.includes(status) && (
      <AppImage source={Images.icon_fire()} style={isOnPage ? styles.pageIcon : styles.icon} />
    );
    const bar = (
      <View style={[styles.bar, isOnPage && styles.pageBar]}>
        <LinearGradient
          // A text in the bar covers the full and the empty part, so both are light.
          colors={isOnPage ? [Colors.orangish, Colors.strongPink] : ['#FFB08F', Colors.bubblegumPink]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[styles.fill, { width: `${percent}%` }]}
        />
        {!isOnPage && (
          <CustomText isTiny numberOfLines={1} style={[styles.text, fire && styles.besideFire]}>
            {text}
          </CustomText>
        )}
      </View>
    );
    return (
      <View style={[styles.row, progressBarType === 'FLASH_SALE_LANDING_PAGE' && styles.landing]}>
        {fire}
        {bar}
        {isOnPage && (
          <CustomText isTiny style={styles.pageText}>
            {text}
          </CustomText>
        )}
      </View>
    );
  },
  { ProgressBarType },
);

const { zeplinSize } = Theme;
const { font10 } = Typography.zeplin;
const HEIGHT = zeplinSize(14);
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  landing: { width: zeplinSize(135), maxWidth: '100%' },
  icon: { position: 'absolute', zIndex: 1, left: -5, width: 20, height: 20 },
  pageIcon: { width: 14, height: 14, marginHorizontal: 5 },
  bar: {
    flexGrow: 1,
    flexBasis: 0,
    height: HEIGHT,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: Colors.pink,
  },
  pageBar: { flexGrow: 0, flexBasis: 'auto', width: zeplinSize(100), height: zeplinSize(6) },
  fill: { position: 'absolute', left: 0, top: 0, bottom: 0, borderRadius: 20 },
  text: {
    textAlign: 'center',
    fontSize: font10,
    lineHeight: HEIGHT,
    fontFamily: Typography.fontFamily.medium,
    color: Colors.wine,
  },
  besideFire: { marginLeft: 10 },
  pageText: { marginLeft: 5, fontSize: font10, color: Colors.brownishGrey },
});
