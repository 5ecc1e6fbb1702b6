import type { ReactNode } from 'react';
import { createReducer } from '../create-reducer';
import { ActionTypes } from './actions';

/** The one sheet that the app shows over every screen. An absent field means the sheet's own default. */
export interface BottomSheetState {
  isScrollView?: boolean;
  title?: string;
  showSheet?: boolean;
  sheetHeader?: ReactNode;
  sheetContent?: ReactNode;
  snapPoints?: (number | string)[];
  enablePanDownToClose?: boolean;
  /** Called with the sheet's final position: -1 when it was dragged closed. */
  onChange?: (index: number) => void;
}

export const initialState: BottomSheetState = {
  isScrollView: false,
  title: '',
  showSheet: false,
  sheetHeader: null,
  sheetContent: null,
  snapPoints: [0, 1],
  enablePanDownToClose: false,
};

export const reducer = createReducer(initialState, {
  [ActionTypes.SET_BOTTOM_SHEET]: (_, { payload }) => ({
    isScrollView: payload?.isScrollView,
    title: payload?.title,
    showSheet: payload?.showSheet,
    sheetHeader: payload?.sheetHeader,
    sheetContent: payload?.sheetContent,
    snapPoints: payload?.snapPoints,
    enablePanDownToClose: payload?.enablePanDownToClose,
    onChange: payload?.onChange,
  }),
});
