import type { BeautyProfileConcern, SeasonalColor } from '@/records/beauty-profile';
import type { GlowscanRoutineEntry, GlowscanScanMessage, SkinAnalystData } from '@/records/skin-analysis';
import { createReducer, failure } from '../create-reducer';
import { ActionTypes } from './actions';

export interface GlowscanState {
  loading: boolean;
  error: unknown;
  /** The selfie, a data URL. It leaves the device only with an analysis and is never stored. */
  glowscanImage?: string;
  glowscanPhotoType?: 'GALLERY' | 'WEBVIEW';
  /** What the scan page found in the selfie. */
  skinAnnotation?: GlowscanScanMessage;
  skinAnalystData?: SkinAnalystData;
  /** How often a result was stored, also the same one again. */
  resultCount: number;
  /** First for the day, then for the night. */
  glowscanRoutine?: GlowscanRoutineEntry[];
  /** Keyed "0", "1" and so on: take the values in order. */
  myConcern?: Record<string, BeautyProfileConcern>;
  seasonalColor?: SeasonalColor;
}

export const initialState: GlowscanState = { loading: false, error: null, resultCount: 0 };

export const reducer = createReducer(initialState, {
  [ActionTypes.SET_GLOWSCAN_IMAGE]: (state, { data }) => ({ ...state, glowscanImage: data }),
  [ActionTypes.SET_GLOWSCAN_PHOTO_TYPE]: (state, { photoType }) => ({ ...state, glowscanPhotoType: photoType }),
  [ActionTypes.SET_SKIN_ANNOTATION]: (state, { data }) => ({ ...state, skinAnnotation: data }),
  [ActionTypes.POST_SKIN_ANALYST_SUCCESS]: (state, { data }) => ({
    ...state,
    skinAnalystData: data?.data,
    resultCount: state.resultCount + 1,
  }),
  [ActionTypes.POST_SKIN_ANALYST_FAILURE]: failure,
  [ActionTypes.POST_GLOWSCAN_ROUTINE_SUCCESS]: (state, { response }) => ({
    ...state,
    glowscanRoutine: response?.data,
  }),
  [ActionTypes.POST_GLOWSCAN_ROUTINE_FAILURE]: failure,
  [ActionTypes.GET_GLOWSCAN_BEAUTY_PROFILE_MY_CONCERN_SUCCESS]: (state, { data }) => ({ ...state, myConcern: data }),
  [ActionTypes.GET_GLOWSCAN_BEAUTY_PROFILEPAGE_SUCCESS]: (state, { data }) => ({
    ...state,
    seasonalColor: data?.data?.seasonalColor,
  }),
});
