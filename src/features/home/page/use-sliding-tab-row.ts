import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { dispatch } from '@/store/current-store';
import { HomeActions } from '@/store/home/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { TAB_ROW_HEIGHT } from './TabRow';

/** Hides the tab row while the shopper is among the products. Returns the page's vertical offset. */
export function useSlidingTabRow(): Animated.Value {
  const isHideWanted = useAppSelector((state) => state.home.homeTabBarHiddenAction);
  const isRowShown = useAppSelector((state) => state.home.homeTabBarIsShowStatus);
  const [modalY] = useState(() => new Animated.Value(0));

  // A new page starts with a visible row, whatever the state of the previous one.
  useEffect(() => {
    dispatch(HomeActions.updateReduxData({ homeTabBarHiddenAction: false, homeTabBarIsShowStatus: true }));
  }, []);
  useEffect(() => {
    if (isHideWanted !== isRowShown) return;
    Animated.timing(modalY, {
      toValue: isHideWanted ? -TAB_ROW_HEIGHT : 0,
      duration: 200,
      useNativeDriver: Platform.OS !== 'web',
    }).start(
      ({ finished }) => finished && dispatch(HomeActions.updateReduxData({ homeTabBarIsShowStatus: !isHideWanted })),
    );
  }, [isHideWanted, isRowShown, modalY]);
  return modalY;
}
