import type { AppConfigEntry, AppIconRecord } from '@/records/app-config';
import type { FormDefinition } from '@/records/form';
import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

export interface AppDataState {
  loading: boolean;
  error: unknown;
  icon: AppIconRecord[];
  /** The launcher icon that the app should have. */
  currentIconKey?: string;
  /** Parameters of the commerce backend. */
  configurationListWsDTO?: { configuration?: AppConfigEntry[] };
  /** The form that was loaded last. */
  formWsDTO?: FormDefinition;
  /** Seconds that count towards the request for a review. */
  inAppTime: number;
  /** The middleware wants this shopper to be asked for a review. */
  goodOpenRate: boolean;
}

export const initialState: AppDataState = { loading: false, error: null, icon: [], inAppTime: 0, goodOpenRate: false };

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_APP_ICON_LIST]: fetching,
  [ActionTypes.GET_APP_ICON_LIST_SUCCESS]: (state, action) => {
    const icon: AppDataState['icon'] = action.data?.data ?? [];
    return { ...state, loading: false, icon, currentIconKey: icon[0]?.iconKey };
  },
  [ActionTypes.GET_APP_ICON_LIST_FAILURE]: failure,
  [ActionTypes.GET_CONFIG_PARAM_SUCCESS]: (state, action) => ({ ...state, configurationListWsDTO: action.data }),
  [ActionTypes.POST_FORMS_FORM_ID]: (state) => ({ ...state, error: null }),
  [ActionTypes.POST_FORMS_FORM_ID_SUCCESS]: (state, action) => ({ ...state, formWsDTO: action.data }),
  [ActionTypes.POST_FORMS_FORM_ID_FAILURE]: (state, action) => ({ ...state, error: action.error }),
  [ActionTypes.POST_FORM_STEP_ID_VALIDATE_AND_PREPARE_NEXT_STEP_FAILURE]: (state, action) => ({
    ...state,
    error: action.error,
  }),
  [ActionTypes.ADD_IN_APP_TIME]: (state, action) => ({ ...state, inAppTime: state.inAppTime + (action.payload ?? 0) }),
  [ActionTypes.POST_GOOD_OPEN_RATE_SUCCESS]: (state, action) => ({ ...state, goodOpenRate: Boolean(action.payload) }),
});
