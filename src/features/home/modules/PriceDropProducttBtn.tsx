import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventName } from '@/analytics/fa-event-name';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { openRecommended } from '@/flows/recommended-products';
import type { ProductWsDTO } from '@/records/product';
import { dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { PdpActions } from '@/store/pdp/actions';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { HomeModuleProps } from '../layout/module-props';
import { CloseCross } from './floating/CloseCross';
import { Draggable } from './floating/Draggable';
import { TurningRing } from './floating/TurningRing';
import { findProducts } from './recommended/recommended-products';

const SHOWN_FOR = 4000;

interface PriceDrops {
  _id?: string;
  /** The middleware spells it this way. */
  recommend?: { base_product_code?: string; precentage?: number }[];
}

/**
 * One of the products that became cheaper since the member last saw it, a new one every few seconds. Each is reported
 * as an impression while the button shows it.
 */
function usePriceDrops(isOpen: boolean) {
  const isInFront = useIsInFront();
  const drops = useRef<PriceDrops>({});
  const products = useRef<ProductWsDTO[]>([]);
  const [shown, setShown] = useState<{ product?: ProductWsDTO; isLabel: boolean }>({ isLabel: false });

  // There is no change, and so no impression, while another page covers the home.
  const draw = useEffectEvent((isLabel: boolean) => {
    if (!isInFront) return;
    setShown({ product: products.current[Math.floor(Math.random() * products.current.length)], isLabel });
  });
  useEffect(() => {
    const use = (answer: PriceDrops = {}) => {
      drops.current = answer;
      const codes = (answer.recommend ?? []).map(({ base_product_code = '' }) => base_product_code);
      findProducts(codes.filter(Boolean)).then((found) => {
        products.current = found;
        draw(false);
      });
    };
    dispatch(PdpActions.postPriceDropProduct(use));
  }, []);
  const drawNext = useEffectEvent(() => draw(!shown.isLabel));
  useEffect(() => {
    const timer = setInterval(() => drawNext(), SHOWN_FOR);
    return () => clearInterval(timer);
  }, []);

  useEffect(() => {
    if (isOpen && shown.product) O2aiTracker.postO2aiProductImpression([shown.product], { _id: drops.current._id });
  }, [isOpen, shown]);

  const { product, isLabel } = shown;
  const drop = drops.current.recommend?.find((one) => one.base_product_code === product?.code)?.precentage;
  return { product, isLabel, drop: drop && Math.round(drop * 10) / 10, recommendData: { _id: drops.current._id } };
}

/** A floating button on the home that shows what has become cheaper. */
export default function PriceDropProducttBtn({ config }: HomeModuleProps<{ isShowShopMyListBtn: boolean }>) {
  const [isOpen, setOpen] = useState(true);
  const { product, isLabel, drop, recommendData } = usePriceDrops(isOpen);
  if (!product) return null;
  const aboveTabBar = config.isShowShopMyListBtn ? 300 : 185;
  const openProduct = () =>
    openRecommended(product, recommendData, {
      listName: FaEventName.BP_ITEM_LIST_NAME,
      listId: FaEventName.BP_ITEM_LIST_ID,
    });
  const url = product.images?.[0]?.url;
  return (
    <Draggable
      isOpen={isOpen}
      setOpen={setOpen}
      tab={{ label: I18n.translate('home_dropPriceBtn_label'), picture: Images.icon_price_drop() }}
      start={(width, tabBar) => ({ left: width - 120, top: tabBar - aboveTabBar })}
      snapLines={(width) => ({ left: 35, right: width - 65 })}
    >
      {(press) => (
        <View pointerEvents="box-none" style={styles.frame}>
          <CloseCross onPress={press(() => dispatch(LoginActions.setHidePriceDropProductButton(true)))} />
          <CustomTouchableOpacity
            role="link"
            aria-label={`${I18n.translate('home_dropPriceBtn_label')}, ${product.name ?? ''}`}
            onPress={press(openProduct)}
            style={styles.circle}
          >
            <TurningRing size={CIRCLE} />
            <AppImage
              source={url ? { uri: EnvConstants.TOLVARY_IMAGE() + url } : Images.icon_default_square()}
              resizeMode="contain"
              style={styles.picture}
            />
            {isLabel || !drop ? (
              <CustomText numberOfLines={1} style={styles.label}>
                {I18n.translate('home_dropPriceBtn_label')}
              </CustomText>
            ) : (
              <View style={styles.drop}>
                <AppImage source={Images.icon_arrow_down()} tintColor={Colors.strongPink} style={styles.arrow} />
                <CustomText style={styles.label}>
                  {I18n.translate('home_dropPriceBtn_precentage', { R1: drop })}
                </CustomText>
              </View>
            )}
          </CustomTouchableOpacity>
        </View>
      )}
    </Draggable>
  );
}

const { zeplinSize } = Theme;
const CIRCLE = zeplinSize(100);
const styles = StyleSheet.create({
  frame: { width: 110, minHeight: 110, alignItems: 'center' },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: Colors.white,
    boxShadow: '0 3px 10px rgba(12, 51, 58, 0.25)',
  },
  picture: { width: zeplinSize(52), height: zeplinSize(52) },
  label: {
    maxWidth: zeplinSize(80),
    fontSize: Typography.zeplin.font11,
    fontFamily: Typography.fontFamily.bold,
    textAlign: 'center',
    color: Colors.strongPink,
  },
  drop: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  arrow: { width: 12, height: 12 },
});
