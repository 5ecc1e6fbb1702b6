import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { shownLanguage, speaksChinese } from '@/config/language/shown-language';
import type { ProductWsDTO } from '@/records/product';
import { FlashSaleUtils } from '@/rules/product/flash-sale-utils';
import { ProductUtils } from '@/rules/product/product-utils';
import { dispatch } from '@/store/current-store';
import { LiveStreamActions } from '@/store/live-stream/actions';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { TileProduct } from '../types';
import { useStateOf } from './use-state-of';

const signs = [
  ['ownBrand', ProductUtils.getIsOnlyAtTolvar, Images.icon_onlyTolvary],
  ['members', ProductUtils.getIsMemberOnly, Images.icon_memberOnly],
] as const;

/** The discount of a flash sale, on its ribbon. A sale that is not on yet, or over, lowers no price. */
function DiscountTag({ product }: { product?: ProductWsDTO }) {
  const { startDate, endDate } = product?.flashSalePrice ?? {};
  const isOn = !startDate || FlashSaleUtils.getLayoutType(startDate, endDate) === 'OPENING';
  const discount = isOn ? ProductUtils.getPDPDiscountPercentage(product) : undefined;
  if (!discount || discount <= 0) return null;
  const ribbon = FlashSaleUtils.getFlashSalePromotionRibbon() ?? Images.flash_sale_promotion_tw();
  const word = <CustomText style={styles.off}>{I18n.translate('flashsale_discount')}</CustomText>;
  const isWordFirst = ['th', 'vi'].includes(shownLanguage()?.plain ?? '');
  return (
    <View style={styles.ribbon}>
      <AppImage source={ribbon} resizeMode="contain" style={StyleSheet.absoluteFill} />
      <View style={speaksChinese() ? styles.sideBySide : styles.stacked}>
        {isWordFirst && word}
        <CustomText style={styles.percent}>
          {I18n.translate('flashsale_discount_percentage', { R1: discount })}
        </CustomText>
        {!isWordFirst && word}
      </View>
    </View>
  );
}

interface Live {
  viewCount: string;
  isViewsHidden: boolean;
  vidId?: string;
}
const notLive: Live = { viewCount: '', isViewsHidden: false };

/** The live stream that sells the product, if one does. */
function LiveBadge({ product }: { product?: ProductWsDTO }) {
  const itemId = ProductUtils.getProductVariantCode(product);
  const [live, setLive] = useStateOf<Live>(itemId, notLive);
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once a product
  useEffect(() => {
    if (!itemId) return;
    let isWanted = true;
    const found = (answer?: { vid_views?: string | number; status?: boolean; vid_id?: string }) =>
      isWanted &&
      setLive({
        viewCount: String(answer?.vid_views ?? ''),
        isViewsHidden: Boolean(answer?.status),
        vidId: answer?.vid_id,
      });
    dispatch(LiveStreamActions.checkLiveByItem({ item_id: itemId }, found, () => isWanted && setLive(notLive)));
    return () => {
      isWanted = false;
    };
  }, [itemId]);
  if (!live.vidId) return null;
  return (
    <View style={styles.live}>
      <AppImage source={Images.icon_liveStreaming_tolv()} resizeMode="contain" style={styles.liveSign} />
      {!live.isViewsHidden && <CustomText style={styles.liveCount}>{live.viewCount}</CustomText>}
    </View>
  );
}

export interface PromotionIconProps {
  pdpData?: TileProduct | null;
  /** The product's offers, on its own page: their tags stand below the signs. */
  promotionData?: ProductWsDTO['ovraPromotions'];
  /** Stands on a list, not on the product page. */
  isFromPLP?: boolean;
  isAlgolia?: boolean;
  hidePromotionIcon?: boolean;
  isShowLiveStream?: boolean;
  /** Sizes of the first sign and of those below it. */
  isVersionFirstIconSize?: number;
  isVersionSecondIconSize?: number;
}

/** What lies over a product's picture: the chain's signs, the flash sale's discount, the live stream. */
export function PromotionIcon({
  pdpData,
  promotionData,
  isFromPLP = false,
  isAlgolia = false,
  hidePromotionIcon = false,
  isShowLiveStream = true,
  isVersionFirstIconSize = isFromPLP ? 40 : 24,
  isVersionSecondIconSize = isFromPLP ? 30 : 18,
}: PromotionIconProps) {
  const product = isAlgolia ? undefined : (pdpData as ProductWsDTO | undefined);
  const own = hidePromotionIcon ? [] : signs.filter(([, applies]) => applies(product));
  const offers = new Set(hidePromotionIcon ? [] : promotionData?.flatMap(({ tag }) => tag?.label || []));
  return (
    <View style={styles.layer}>
      <View style={styles.signs}>
        {own.map(([name, , image], at) => {
          // The signs are words: their length follows from their height.
          const height = (at === 0 ? isVersionFirstIconSize : isVersionSecondIconSize) * 0.36;
          return <AppImage key={name} source={image()} resizeMode="contain" style={{ height }} />;
        })}
        {[...offers].map((label) => (
          <CustomText key={label} style={styles.offer}>
            {label}
          </CustomText>
        ))}
      </View>
      <View style={styles.right}>
        {isShowLiveStream && product && <LiveBadge product={product} />}
        <DiscountTag product={product} />
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
const { font8, font10 } = Typography.zeplin;
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  signs: { position: 'absolute', left: 8, top: 10, maxHeight: 300, alignItems: 'flex-start', gap: 5 },
  offer: {
    overflow: 'hidden',
    paddingHorizontal: zeplinSize(7),
    paddingVertical: zeplinSize(2),
    borderRadius: zeplinSize(4),
    backgroundColor: Colors.strongPink,
    fontSize: font10,
    color: Colors.white,
  },
  right: { position: 'absolute', right: 0, top: 0, alignItems: 'flex-end', gap: 5 },
  ribbon: { width: zeplinSize(40), height: zeplinSize(25), justifyContent: 'center', alignItems: 'flex-end' },
  sideBySide: { flexDirection: 'row', alignItems: 'baseline', marginRight: zeplinSize(5) },
  stacked: { alignItems: 'flex-end', marginRight: zeplinSize(5) },
  percent: { fontSize: font8, fontFamily: Typography.fontFamily.medium, color: Colors.wine },
  off: { fontSize: font8, fontFamily: Typography.fontFamily.bold, color: Colors.strongPink },
  live: {
    width: zeplinSize(50),
    height: zeplinSize(54),
    marginTop: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: Colors.red,
  },
  liveSign: { width: zeplinSize(36), height: zeplinSize(24) },
  liveCount: { fontSize: font10, color: Colors.white },
});
