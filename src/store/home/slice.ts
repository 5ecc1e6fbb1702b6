import { createReducer } from '../create-reducer';
import { ActionTypes } from './actions';

/** Messages between the home tab and the rest of the app. */
export interface HomeState {
  isExpressMode: boolean;
  /** The home screen has been shown once; until then links from push messages wait. */
  homePageInit: boolean;
  myBagCount: number;
  homeBottomBarY: number;
  homeTabBarY: number;
  loading: boolean;
  homeTabBarHidden: boolean;
  /** The product list asks the home page to hide its tab strip. */
  homeTabBarHiddenAction: boolean;
  homeTabBarIsShowStatus: boolean;
  /** The express product list must load again, because another store was chosen. */
  homeExpressUpdateProductList: boolean;
  homeScrollToTopFromDoublePressTab: boolean;
}

export const initialState: HomeState = {
  isExpressMode: false,
  homePageInit: false,
  myBagCount: 0,
  homeBottomBarY: 9999,
  homeTabBarY: 9999,
  loading: false,
  homeTabBarHidden: false,
  homeTabBarHiddenAction: false,
  homeTabBarIsShowStatus: true,
  homeExpressUpdateProductList: false,
  homeScrollToTopFromDoublePressTab: false,
};

const loading = (isLoading: boolean) => (state: HomeState) => ({ ...state, loading: isLoading });

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_APP_DECORATE_LIST_HOME]: loading(true),
  [ActionTypes.GET_APP_DECORATE_LIST_EXPRESS]: loading(true),
  [ActionTypes.GET_APP_DECORATE_LIST_SUCCESS]: loading(false),
  [ActionTypes.GET_APP_DECORATE_LIST_FAILURE]: loading(false),
  [ActionTypes.SET_IS_EXPRESS_MODE]: (state, { isExpressMode }) => ({ ...state, isExpressMode }),
  [ActionTypes.SET_MY_BAG_COUNT]: (state, { myBagCount }) => ({ ...state, myBagCount }),
  [ActionTypes.UPDATE_REDUX_DATA]: (state, { param }) => ({ ...state, ...param }),
});
