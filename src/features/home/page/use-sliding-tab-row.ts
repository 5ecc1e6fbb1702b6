import { useEffect, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { dispatch } from '@/store/current-store';
import { HomeActions } from '@/store/home/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { useOnChange } from '@/ui/layout/use-on-change';

/**
 * Hides the tab row while the shopper is among the products. Returns the page's vertical offset. A page without a row
 * has a `rowHeight` of 0, and stays where it is.
 */
export function useSlidingTabRow(rowHeight: number, tab: number): Animated.Value {
  const isInFront = useIsInFront();
  const isHideWanted = useAppSelector((state) => state.home.homeTabBarHiddenAction);
  const isRowShown = useAppSelector((state) => state.home.homeTabBarIsShowStatus);
  const [modalY] = useState(() => new Animated.Value(0));
  const isHidden = useRef(false);

  const restore = () => {
    const [homeTabBarHiddenAction, homeTabBarIsShowStatus] = [isHidden.current, !isHidden.current];
    dispatch(HomeActions.updateReduxData({ homeTabBarHiddenAction, homeTabBarIsShowStatus }));
  };
  // A link can open another tab while the row is hidden.
  useOnChange(tab, () => {
    isHidden.current = false;
    modalY.setValue(0);
    if (isInFront) restore();
  });
  // The store has the row of the page in front: a new one starts with a visible row, another one as it was left.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time the page comes to the front
  useEffect(() => {
    if (isInFront) restore();
  }, [isInFront]);
  useEffect(() => {
    if (!isInFront || isHideWanted !== isRowShown) return;
    Animated.timing(modalY, {
      toValue: isHideWanted ? -rowHeight : 0,
      duration: 200,
      useNativeDriver: Platform.OS !== 'web',
    }).start(({ finished }) => {
      if (!finished) return;
      isHidden.current = isHideWanted;
      dispatch(HomeActions.updateReduxData({ homeTabBarIsShowStatus: !isHideWanted }));
    });
  }, [isInFront, isHideWanted, isRowShown, modalY, rowHeight]);
  return modalY;
}
