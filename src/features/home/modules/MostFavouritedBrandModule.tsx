import { useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Carousel, type CarouselRef } from 'react-native-reanimated-carousel';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { clamp } from '@/basics/geometry';
import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { openRecommended, type Recommendation } from '@/flows/recommended-products';
import { NavigationService } from '@/navigation/navigation-service';
import type { LanguageMap } from '@/records/home-layout';
import type { ProductWsDTO } from '@/records/product';
import { CmsLangHelper } from '@/rules/content/cms-lang-helper';
import { LandingPageType } from '@/rules/content/landing-page-type';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { acceptHorizontalDragOnly } from '@/ui/layout/CardStack';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { SteadyPlace } from '@/ui/states/SteadyPlace';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { HomeModuleProps } from '../layout/module-props';
import { useFavouriteBrands } from './recommended/favourite-brands';

interface Settings {
  /** "O2AI" adds the brands that the recommendation service chose for the member. */
  dataSource: string;
  title: LanguageMap;
  btnText: LanguageMap;
  description: LanguageMap;
}

const { deviceWidth, zeplinSize } = Theme;
const CARD_WIDTH = deviceWidth - 160;
const RISE = 20;
const list = FaEventName.HOME_PAGE_PICK_FOR_YOU;

/** Cards are tilted to both sides; the one in the middle is upright and higher. */
function lean(progress: number): ViewStyle {
  'worklet';
  const side = clamp(progress, -1, 1);
  return {
    zIndex: Math.round(100 - progress * 10),
    transform: [
      { perspective: 2000 },
      { translateX: (deviceWidth - CARD_WIDTH) / 2 + progress * CARD_WIDTH },
      { translateY: RISE * Math.abs(side) },
      { rotate: `${5 * side}deg` },
    ],
  };
}

function openProduct(product: ProductWsDTO, index: number, recommendData?: Recommendation): void {
  FaEventLog.sendSelectItemEventLog(ProductUtils.getAnalyticsParameters(product), index, list, list);
  openRecommended(product, recommendData, { listName: list, listId: list });
}

function openBrand(product: ProductWsDTO): void {
  const code = ProductUtils.getPDPBrandCode(product);
  if (code === undefined) return;
  const name = ProductUtils.getPDPBrandName(product);
  NavigationService.navigate('LandingPage', { code, name, landingPageType: LandingPageType.Brand });
}

function Card({ product, description, onPress }: { product: ProductWsDTO; description?: string; onPress: () => void }) {
  const [first] = product.images ?? [];
  const host = EnvConstants.TOLVARY_IMAGE();
  return (
    <View style={styles.card}>
      <CustomTouchableOpacity role="link" aria-label={product.name} activeOpacity={1} onPress={onPress}>
        <AppImage
          source={first?.url ? { uri: host + first.url } : Images.icon_default_square()}
          resizeMode="contain"
          style={styles.picture}
        />
      </CustomTouchableOpacity>
      <CustomTouchableOpacity
        role="link"
        customHitSlop={{ bottom: -30, left: -30, right: -30 }}
        activeOpacity={1}
        onPress={() => openBrand(product)}
        style={styles.brand}
      >
        <AppImage
          source={{ uri: host + (product.masterBrand?.smallLogo?.url ?? '') }}
          resizeMode="contain"
          style={styles.logo}
        />
        <CustomText numberOfLines={2} style={styles.name}>
          {description || ProductUtils.getPDPBrandName(product)}
        </CustomText>
      </CustomTouchableOpacity>
    </View>
  );
}

/** Brands that members like, each with one of its products. */
export default function MostFavouritedBrandModule({ config, waiting }: HomeModuleProps<Settings>) {
  const { dataSource, title, btnText, description, lang } = config;
  const found = useFavouriteBrands(dataSource === 'O2AI');
  const carousel = useRef<CarouselRef>(null);
  if (!found?.products.length) return <SteadyPlace isEmpty={Boolean(found)}>{waiting}</SteadyPlace>;
  const { products, recommendData, describe } = found;
  const textOf = (texts?: LanguageMap) => CmsLangHelper.getStringBylang(texts, lang) ?? '';
  return (
    <View style={styles.module}>
      <SectionHeading title={textOf(title)} style={styles.heading}>
        <ViewAllLink
          of={textOf(title)}
          text={textOf(btnText)}
          onPress={() => NavigationService.navigate('Category', { index: 1 })}
        />
      </SectionHeading>
      <CustomText style={styles.description}>{textOf(description)}</CustomText>
      <View>
        <Carousel
          ref={carousel}
          data={products}
          keyExtractor={({ code = '' }) => code}
          renderItem={({ item, index }) => (
            <Card product={item} description={describe(item)} onPress={() => openProduct(item, index, recommendData)} />
          )}
          defaultIndex={Math.min(1, products.length - 1)}
          loop={false}
          itemSize={CARD_WIDTH}
          itemAnimation={lean}
          onConfigurePanGesture={acceptHorizontalDragOnly}
          style={styles.carousel}
        />
        <View style={styles.arrows}>
          <CustomTouchableOpacity
            aria-label={I18n.translate('home_brands_button_previous')}
            hitSlop={{ top: 50, bottom: 50, left: 40, right: 20 }}
            onPress={() => carousel.current?.prev()}
          >
            <AppImage
              source={Images.glowscan_beautyProfil_skincare_fav_left()}
              resizeMode="cover"
              style={styles.step}
            />
          </CustomTouchableOpacity>
          <CustomTouchableOpacity
            aria-label={I18n.translate('home_brands_button_next')}
            hitSlop={{ top: 50, bottom: 50, left: 20, right: 40 }}
            onPress={() => carousel.current?.next()}
          >
            <AppImage
              source={Images.glowscan_beautyProfil_skincare_fav_right()}
              resizeMode="cover"
              style={styles.step}
            />
          </CustomTouchableOpacity>
        </View>
      </View>
      <View style={styles.separator} />
    </View>
  );
}

const { font12, font13 } = Typography.zeplin;
const styles = StyleSheet.create({
  module: { paddingTop: zeplinSize(10) },
  heading: { marginHorizontal: Spacing.base },
  description: { marginTop: zeplinSize(4), marginHorizontal: Spacing.base, fontSize: font12, color: Colors.warmGrey },
  carousel: { width: '100%', height: zeplinSize(290), overflow: 'hidden' },
  card: {
    width: CARD_WIDTH - zeplinSize(12),
    marginHorizontal: zeplinSize(6),
    marginTop: zeplinSize(16),
    alignItems: 'center',
    padding: zeplinSize(12),
    borderRadius: Spacing.rounded.small,
    backgroundColor: Colors.white,
    boxShadow: '0 3px 10px rgba(12, 51, 58, 0.14)',
  },
  picture: { width: CARD_WIDTH - zeplinSize(60), height: zeplinSize(136) },
  brand: { alignItems: 'center' },
  logo: { width: zeplinSize(140), height: zeplinSize(56) },
  name: { height: zeplinSize(34), marginTop: zeplinSize(4), fontSize: font13, textAlign: 'center' },
  arrows: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: zeplinSize(16),
    pointerEvents: 'box-none',
  },
  step: { width: 8, height: 28 },
  separator: { height: 1, backgroundColor: Colors.lineGrey },
});
