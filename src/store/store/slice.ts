import type { LanguageRecord } from '@/records/app-config';
import type { BaseSite, BaseStore, TessapassRegion } from '@/records/store';
import { createReducer, type Handler } from '../create-reducer';
import { ActionTypes } from './actions';

/** The market and the language that the app works in. */
export interface StoreState {
  /** The current market id, such as "tvyhk"; the empty text before one is chosen. */
  region: string;
  /** Language code, "-" and country code, such as "zh-HK". */
  language: string;
  /** The language chosen in the market of the build, where every start begins. Elsewhere `language` is another one. */
  startLanguage?: string;
  /** Markets that can be chosen. */
  baseSites: BaseSite[];
  baseStores: BaseStore;
  languages: LanguageRecord[];
  defaultLanguage?: LanguageRecord;
  /** The area with notifications that the device was last found in. */
  tessapassRegion: TessapassRegion | null;
  ui: { loading: boolean; error: unknown };
}

export const initialState: StoreState = {
  region: '',
  language: '',
  baseSites: [],
  baseStores: {},
  languages: [],
  tessapassRegion: null,
  ui: { loading: false, error: null },
};

const fetching: Handler<StoreState> = (state) => ({ ...state, ui: { loading: true, error: null } });
const failure: Handler<StoreState> = (state, action) => ({ ...state, ui: { loading: false, error: action.error } });

export const reducer = createReducer(initialState, {
  [ActionTypes.SET_REGION]: (state, { region }) => ({ ...state, region }),
  [ActionTypes.SET_LANGUAGE]: (state, { language }) => ({ ...state, language }),
  [ActionTypes.SET_START_LANGUAGE]: (state, { language }) => ({ ...state, startLanguage: language }),
  [ActionTypes.SET_TESSAPASS_REGION]: (state, { tessapassRegion }) => ({ ...state, tessapassRegion }),
  [ActionTypes.FETCH_BASE_SITES]: fetching,
  [ActionTypes.FETCH_BASE_SITES_SUCCESS]: (state, { data }) => ({
    ...state,
    baseSites: data?.baseSites,
    ui: { loading: false, error: null },
  }),
  [ActionTypes.FETCH_BASE_SITES_FAILURE]: failure,
  [ActionTypes.FETCH_LANGUAGES]: fetching,
  [ActionTypes.FETCH_LANGUAGES_SUCCESS]: (state, { data }) => ({
    ...state,
    languages: data?.languages,
    defaultLanguage: data?.defaultLanguage,
    ui: { loading: false, error: null },
  }),
  [ActionTypes.FETCH_LANGUAGES_FAILURE]: failure,
  // Base stores load in the background: they never raise the loading flag, so they must not lower it either.
  [ActionTypes.FETCH_BASE_STORES_SUCCESS]: (state, { data }) => ({ ...state, baseStores: data }),
  [ActionTypes.FETCH_BASE_STORES_FAILURE]: (state, { error }) => ({ ...state, ui: { ...state.ui, error } }),
});
