import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { NavigationService } from '@/navigation/navigation-service';
import type { FoundationProduct, GlowscanTaggingData } from '@/records/beauty-profile';
import { getProductOption, getProductVariantOptions } from '@/rules/product/codes';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { BeautyImages } from '@/ui/pictures/beauty';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useLoad } from '@/ui/states/page-load';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { ProfileCard } from '../ProfileCard';
import { Invitation } from '../parts/Invitation';
import { ProductPrice } from '../parts/ProductPrice';
import { smears } from '../parts/pictures';
import { openProduct, profileList } from '../parts/product-link';
import { FoundationButton } from './FoundationButton';
import { FoundationFinderCircle } from './FoundationFinderCircle';
import { loadShades, type ShadeKey } from './shades';

const NAME = 'BeautyProfile_Foundation';
const skinColours = smears(['#DFB38E', '#CF9C74', '#8E5B3B']);
/** The darker the shade, the more of the ring is filled. */
const depths: Record<ShadeKey, number> = { lighter: 50, best: 75, darker: 100 };

function Shades({ result }: { result: FoundationProduct }) {
  const load = useLoad(() => loadShades(result), JSON.stringify(result));
  const [chosen, setChosen] = useState<ShadeKey>('best');
  if (load.status === 'loading')
    return (
      <Skeleton>
        <SkeletonBox height={240} style={styles.panel} />
      </Skeleton>
    );

  const shades = load.data ?? [];
  const shade = shades.find(({ key }) => key === chosen) ?? shades[0];
  if (!shade) return <LoadFailed isFault={load.isFault} onRetry={load.reload} />;
  const { product, variant, productCode } = shade;
  const option = getProductVariantOptions(variant).find(({ code }) => code === productCode);
  const [, colourName] = getProductOption(option, 'COLORNAME');

  function choose(key: ShadeKey) {
    setChosen(key);
    FaEventLog.sendFAEventLog('bp_interaction', { eventLabel: NAME });
  }

  return (
    <View style={[styles.panel, styles.tinted]}>
      <CustomTouchableOpacity
        role="link"
        disabled={!variant}
        onPress={() =>
          product && openProduct(product, shades.indexOf(shade), profileList(NAME), productCode?.replace(/^BP_/, ''))
        }
        style={styles.product}
      >
        <FoundationFinderCircle
          progress={variant ? depths[shade.key] : 0}
          productRadius={Theme.zeplinSize(108)}
          productData={shade}
        />
        <View style={styles.words}>
          <CustomText variant="captionStrong" color="textSecondary">
            {shade.brand}
          </CustomText>
          <CustomText variant="bodyStrong" numberOfLines={4}>
            {variant ? (variant.name ?? shade.name) : I18n.translate('profileCards_noShade')}
          </CustomText>
          {!!colourName && (
            <CustomText variant="caption" color="textSecondary">
              {colourName}
            </CustomText>
          )}
          {variant && <ProductPrice product={variant} showsFormer={BuConfigFlags.isShowPDPMarkDownDiscountPrice()} />}
        </View>
      </CustomTouchableOpacity>
      <View role="radiogroup" style={styles.buttons}>
        {shades.map((one) => (
          <FoundationButton key={one.key} shade={one} selected={one === shade} onSelect={() => choose(one.key)} />
        ))}
      </View>
    </View>
  );
}

const start = () =>
  NavigationService.push('ModifaceLandingPage', {
    foundation: true,
    eventLabel: 'BeautyProfile_first',
    fromModuleFirst: true,
    fromBeautyProfile: true,
  });

/** The member's three foundation shades, or the invitation to find them. */
export function FoundationFinderCard({ pageData }: { pageData: GlowscanTaggingData | undefined }) {
  const result = pageData?.product?.foundationProduct;
  return (
    <ProfileCard
      testID="foundation-card"
      title={MessageCatalogue.getMessage('BP_FF_TITLE') || I18n.translate('foundation_title')}
    >
      {result && (result.best || result.lighter || result.darker) ? (
        <Shades result={result} />
      ) : (
        <Invitation
          ground={BeautyImages.glowscan_beautyProfile_foundationFinderBlur()}
          text={MessageCatalogue.getMessage('BP_BEFORE_LOGIN_FF_START_QUIZ_DESC', true)}
          label={MessageCatalogue.getMessage('BP_BEFORE_LOGIN_FF_START_QUIZ_BTN', true)}
          onPress={start}
        >
          <AppImage source={skinColours} />
        </Invitation>
      )}
    </ProfileCard>
  );
}

const styles = StyleSheet.create({
  panel: { borderRadius: Spacing.base },
  tinted: { padding: Spacing.smaller, backgroundColor: '#FDF4EC' },
  product: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  words: { flex: 1, gap: 2 },
  buttons: {
    flexDirection: 'row',
    marginHorizontal: Spacing.smaller,
    paddingTop: Spacing.small,
    paddingBottom: Spacing.smallest,
    borderTopWidth: 1,
    borderColor: '#F4DEBD',
  },
});
