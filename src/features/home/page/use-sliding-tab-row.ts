import { useEffect, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { dispatch } from '@/store/current-store';
import { HomeActions } from '@/store/home/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { TAB_ROW_HEIGHT } from './TabRow';

/** Hides the tab row while the shopper is among the products. Returns the page's vertical offset. */
export function useSlidingTabRow(): Animated.Value {
  const isInFront = useIsInFront();
  const isHideWanted = useAppSelector((state) => state.home.homeTabBarHiddenAction);
  const isRowShown = useAppSelector((state) => state.home.homeTabBarIsShowStatus);
  const [modalY] = useState(() => new Animated.Value(0));
  const isHidden = useRef(false);

  // The store has the row of the page in front: a new one starts with a visible row, another one as it was left.
  useEffect(() => {
    if (!isInFront) return;
    const [homeTabBarHiddenAction, homeTabBarIsShowStatus] = [isHidden.current, !isHidden.current];
    dispatch(HomeActions.updateReduxData({ homeTabBarHiddenAction, homeTabBarIsShowStatus }));
  }, [isInFront]);
  useEffect(() => {
    if (!isInFront || isHideWanted !== isRowShown) return;
    Animated.timing(modalY, {
      toValue: isHideWanted ? -TAB_ROW_HEIGHT : 0,
      duration: 200,
      useNativeDriver: Platform.OS !== 'web',
    }).start(({ finished }) => {
      if (!finished) return;
      isHidden.current = isHideWanted;
      dispatch(HomeActions.updateReduxData({ homeTabBarIsShowStatus: !isHideWanted }));
    });
  }, [isInFront, isHideWanted, isRowShown, modalY]);
  return modalY;
}
