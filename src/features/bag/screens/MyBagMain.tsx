import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { MarketHelper } from '@/config/market-helper';
import { fetchScreens } from '@/navigation/features';
import type { ScreenProps } from '@/navigation/routes';
import { MemberSession } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { Screen } from '@/ui/layout/Screen';
import { TYPE_MYBAG_EXPRESS, TYPE_MYBAG_EXPRESS_NEW_LAYOUT, TYPE_MYBAG_STARNAND } from '../constants';
import { CheckoutFooter } from '../footer/CheckoutFooter';
import { FOOTER_TYPE_MY_BAG } from '../footer/footer-press';
import { loyaltyCardOffer } from '../footer/LoyaltyCardRows';
import { useBagLoad } from '../loading/use-bag-load';
import { reportOpening } from '../loading/visit-reports';
import { BankPromotionPopUp } from '../offers/BankPromotionPopUp';
import { BagTabs } from '../scene/BagTabs';
import { bagBar } from '../scene/bag-bar';
import { CartContentIndex } from '../scene/CartContentIndex';
import { CvsSheet } from '../scene/CvsSheet';
import { onPressDelivery, onPressDeliveryItem } from '../scene/delivery-presses';
import { sectionsOf } from '../scene/sections';
import type { Bag, BagActions } from '../scene/types';
import { UnLoginModule } from '../scene/UnLoginModule';
import { useSlidingBar } from '../scene/use-sliding-bar';

/** The bag: a tab of the main screen, and a page that the bag button of other pages opens. */
export default function MyBagMain({ route, navigation }: ScreenProps<'Cart' | 'checkout_my_cart'>) {
  const isMember = useAppSelector(MemberSession.isLogin);
  const hasExpressBag = useAppSelector(CartSelectors.showExpressMode);
  const isExpressMode = useAppSelector(CartSelectors.expressMode);
  const lacksPrescription = useAppSelector((state) => state.cart.onNextPrescriptionNotSubmitError);
  const isExpressLayout = isExpressMode && MarketHelper.isShowHKExpressLayout();
  const { loader, load } = useBagLoad(navigation, route.key);
  const [isCvsSheetOpen, setIsCvsSheetOpen] = useState(false);
  const list = useRef<ScrollView>(null);
  const bar = useSlidingBar();
  const { isScrolled, reset: resetBar } = bar;
  const shown = isMember ? load.data : undefined;

  const actions = useMemo<BagActions>(
    () => ({
      reloadMyBagMain: (isRefreshing) => loader.reload(isRefreshing === true),
      onPressDelivery: () => onPressDelivery(),
      onPressDeliveryItem: (option) => onPressDeliveryItem(option, () => setIsCvsSheetOpen(true)),
    }),
    [loader],
  );
  const sections = useMemo(() => (shown ? sectionsOf(shown.cart, shown.validation) : []), [shown]);
  const expressType = isExpressLayout ? TYPE_MYBAG_EXPRESS_NEW_LAYOUT : TYPE_MYBAG_EXPRESS;
  const cartType = isExpressMode ? expressType : TYPE_MYBAG_STARNAND;
  const isEmpty = !shown?.cart.entries?.length;
  const content = useMemo<Omit<Bag, 'isComplete'> | undefined>(
    () => shown && { ...shown, cartType, sections, isEmpty, isExpressMode, isScrolled, actions },
    [shown, cartType, sections, isEmpty, isExpressMode, isScrolled, actions],
  );

  const toTop = useCallback(() => {
    list.current?.scrollTo({ y: 0, animated: false });
    resetBar();
  }, [resetBar]);
  useFocusEffect(toTop);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another content, or a fault to show, begins at the top
  useEffect(toTop, [toTop, cartType, isEmpty, lacksPrescription]);
  useEffect(() => void reportOpening(), []);
  useEffect(() => {
    if (!isEmpty) fetchScreens('CheckoutMain');
  }, [isEmpty]);

  const hasTabs = isMember && hasExpressBag && !isExpressLayout && !BuConfigFlags.isEnableNewLayoutDisplayDelivery();
  const showBackButton = Boolean(route.params?.showBackButton);
  return (
    <Animated.View style={[styles.page, { marginTop: bar.marginTop }]}>
      <Screen
        {...bagBar({ isExpressLayout, showBackButton, isAway: bar.isAway, cart: shown?.cart, onHeight: bar.measure })}
        testID="bag"
        ground={isMember ? 'page' : 'surface'}
        header={hasTabs && <BagTabs isExpress={isExpressMode} onChoose={loader.choose} />}
        load={isMember ? load : undefined}
        onRefresh={isMember ? () => loader.reload(true) : undefined}
        scrollProps={{ ref: list, scrollEventThrottle: 32, onScroll: ({ nativeEvent }) => bar.onScroll(nativeEvent) }}
        footer={
          shown &&
          !isEmpty && (
            <>
              <BankPromotionPopUp />
              <CheckoutFooter
                {...loyaltyCardOffer(shown.cart)}
                footerType={FOOTER_TYPE_MY_BAG}
                data={shown.cart}
                eprescriptionCode={shown.cart.eprescriptionCode}
                disableButton={sections.some(({ errorCode }) => errorCode)}
              />
            </>
          )
        }
        overlay={isCvsSheetOpen && shown && <CvsSheet cart={shown.cart} onClose={() => setIsCvsSheetOpen(false)} />}
      >
        {content && <CartContentIndex key={cartType} content={content} />}
        {!isMember && <UnLoginModule isSkinAnalyzer={route.params?.isSkinAnalyzer} />}
      </Screen>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
