import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { ProductUtils } from '@/rules/product/product-utils';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, TextStyles, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { ProductProps, TileProduct } from '../types';

function MarkedPrice({ price, isElite }: { price: string; isElite?: boolean }) {
  const { hasPointrove } = marketFacts();
  const sign = hasPointrove ? Images.icon_pointrove() : Images.icon_memberPriceImg_square();
  return (
    <View style={[styles.member, hasPointrove && !isElite && styles.loyaltyTag]}>
      {isElite ? (
        <CustomText style={styles.elite}>{I18n.translate('productTile_elitePrice')}</CustomText>
      ) : (
        <AppImage
          source={sign}
          aria-label={I18n.translate('productTile_memberPrice')}
          resizeMode="contain"
          style={styles.sign}
        />
      )}
      <CustomText numberOfLines={1} adjustsFontSizeToFit style={styles.memberPrice}>
        {price}
      </CustomText>
    </View>
  );
}

/** The members' price, if it is lower. */
export function MemberPrice({ product }: { product: TileProduct }) {
  const price = ProductUtils.getPDPMemberPrice(product);
  if (BuConfigFlags.isShowMemberElitePrice()) {
    const elite = ProductUtils.getPDPElitePrice(product);
    if (price === '' && elite === '') return null;
    // The elite price wraps and is clipped when both don't fit.
    return (
      <View style={styles.both}>
        {price !== '' && <MarkedPrice price={price} />}
        {elite !== '' && <MarkedPrice price={elite} isElite />}
      </View>
    );
  }
  return price === '' ? null : <MarkedPrice price={price} />;
}

const hasColours = () => BuConfigFlags._getBuConfigList().PLP?.IS_COLOUR_VARIANT_ENABLED === true;

/** Further information about the product: its colours, a free gift, how many others buy it. */
export function ProductNotes({ product, socialProof }: { product?: TileProduct | null; socialProof?: string }) {
  const { ovraproductNumberOfColor: colours = 0, freeGiftThresholdType, freeGiftThresholdValue } = product ?? {};
  const gift =
    freeGiftThresholdType &&
    freeGiftThresholdValue &&
    ProductUtils.getTranslationFreeGiftTag(freeGiftThresholdType, freeGiftThresholdValue);
  return (
    <>
      {colours > 1 && hasColours() && (
        <View style={styles.colours}>
          <CustomText style={styles.coloursText}>
            {`+${I18n.translate('plp_colourVariant_colourOption', { R1: colours })}`}
          </CustomText>
          <AppImage source={Images.icon_arrow_right_green()} style={styles.arrow} />
        </View>
      )}
      {!!gift && (
        <CustomText numberOfLines={1} style={styles.gift}>
          {gift}
        </CustomText>
      )}
      {socialProof !== undefined && (
        <CustomText numberOfLines={1} style={styles.socialProof}>
          {/* A blank line keeps its place, or each late answer would move the tiles below. */}
          {socialProof || '\u00a0'}
        </CustomText>
      )}
    </>
  );
}

/** Until when the product can be bought with e-stamps. */
export function RedeemDate({ redeemDate }: Pick<ProductProps, 'redeemDate'>) {
  if (!redeemDate) return null;
  return (
    <View style={styles.redeem}>
      <AppImage source={Images.estamp_gift()} style={styles.redeemSign} />
      <View style={styles.redeemTexts}>
        <CustomText style={styles.redeemText}>{I18n.translate('eStamp_pdp_label_productRedemption')}</CustomText>
        <CustomText style={styles.redeemText}>{formatDate(redeemDate)}</CustomText>
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
const { font11 } = Typography.zeplin;
const { medium } = Typography.fontFamily;
const styles = StyleSheet.create({
  both: { height: zeplinSize(20), flexDirection: 'row', flexWrap: 'wrap', gap: zeplinSize(6), overflow: 'hidden' },
  member: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    height: zeplinSize(20),
    flexDirection: 'row',
    alignItems: 'center',
    gap: zeplinSize(4),
  },
  loyaltyTag: { paddingHorizontal: zeplinSize(6), borderRadius: zeplinSize(10), backgroundColor: Colors.aqua },
  sign: { width: zeplinSize(17), height: zeplinSize(17) },
  elite: { fontSize: TextStyles.tag.fontSize, color: Colors.ocher },
  memberPrice: { flexShrink: 1, fontSize: font11, fontFamily: medium, color: Colors.deepBlue },
  colours: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: zeplinSize(4),
    paddingHorizontal: zeplinSize(8),
    paddingVertical: zeplinSize(2),
    borderRadius: zeplinSize(10),
    backgroundColor: Colors.iceBlue,
  },
  coloursText: { fontSize: font11, color: Colors.tolvarGreen },
  arrow: { width: zeplinSize(10), height: zeplinSize(10) },
  gift: { fontSize: TextStyles.tag.fontSize, color: Colors.strongPink },
  socialProof: { fontSize: TextStyles.tag.fontSize, color: Colors.socialProofMessageBlue },
  redeem: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(5), marginTop: zeplinSize(4) },
  redeemSign: { width: 20, height: 20 },
  redeemTexts: { flexShrink: 1 },
  redeemText: { fontSize: TextStyles.tag.fontSize, color: Colors.brownishGrey },
});
