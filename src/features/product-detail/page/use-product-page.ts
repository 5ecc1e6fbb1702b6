import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { createRef, type RefObject, useCallback, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { NavigationService } from '@/navigation/navigation-service';
import { getPageBelow } from '@/navigation/route-history';
import { RNInsider } from '@/platform/insider';
import { currentStore } from '@/store/current-store';
import { useOnLateReturn } from '@/ui/layout/use-on-foreground';
import type { ProductPageParams } from '../routes';
import { BagActions } from './bag-actions';
import { listeners } from './listeners';
import { MemberActions } from './member-actions';
import { PageStore } from './page-store';
import { reportOpening } from './partner-reports';
import { StartUp } from './start-up';
import type { PageActions } from './types';

let openedPages = 0;

/** Combines the parts of one open page. */
function createPage(params: ProductPageParams, prevRouteName: string) {
  const body = createRef<Pick<PageActions, 'scrollToSection'>>();
  const actions: PageActions = {
    chooseVariant: (code) => startUp.chooseVariant(code),
    setQuantity: (quantity) => store.setControls({ quantity }),
    chooseSubscription: (chosenOffer) => store.setContent({ chosenOffer }),
    addToBag: (code, quantity) => bag.add(code, quantity),
    openVariantSheet: () => store.setControls({ sheet: { kind: 'variants' } }),
    openColourList: () => NavigationService.navigate('PdpDispayColorSelectionSheet', { productPage: () => open }),
    openInfoSheet: (heading, content) => store.setControls({ sheet: { kind: 'info', heading, content } }),
    scrollToSection: (section) => body.current?.scrollToSection(section),
    refresh: () => startUp.reload(),
    keep: (extras) => store.moment()?.keep(extras),
  };
  const store: PageStore = new PageStore({ params, prevRouteName, actions }, listeners);
  const startUp: StartUp = new StartUp(store, `product page ${++openedPages}`, params);
  const bag: BagActions = new BagActions(store);
  const open: OpenPage = { store, startUp, bag, member: new MemberActions(store), body };
  return open;
}

export interface OpenPage {
  store: PageStore;
  startUp: StartUp;
  bag: BagActions;
  member: MemberActions;
  body: RefObject<Pick<PageActions, 'scrollToSection'> | null>;
}

/** Runs one product page for as long as its component is mounted. Only the initial parameters are used. */
export function useProductPage(params: ProductPageParams) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const [open] = useState(() => createPage(params, getPageBelow(navigation.getState(), key)));
  const { store, startUp } = open;
  const coveredBy = useRef<string>(undefined);
  const { productCode } = params;

  useEffect(() => {
    const stopFollowing = currentStore.get()?.subscribe(startUp.followStore);
    return () => {
      stopFollowing?.();
      startUp.close();
    };
  }, [startUp]);

  useEffect(() => {
    reportOpening(productCode);
  }, [productCode]);

  useFocusEffect(
    useCallback(() => {
      // The list of colours belongs to this page, and has loaded the colour that was chosen there.
      startUp.enter(coveredBy.current !== 'PdpDispayColorSelectionSheet');
      return () => {
        coveredBy.current = NavigationService.currentRouteName();
        startUp.leave();
        store.setControls({ sheet: undefined });
        Keyboard.dismiss();
        RNInsider.removeInapp();
      };
    }, [startUp, store]),
  );

  // Its price and stock may have changed. A covered page loads when the shopper returns to it.
  useOnLateReturn(() => navigation.isFocused() && startUp.reload());

  return { open, state: useSyncExternalStore(store.subscribe, () => store.state) };
}
