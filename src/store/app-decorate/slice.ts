import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

/** The last reply of each kind, whatever page it was for. Screens take theirs from the callbacks of their requests. */
export interface AppDecorateState {
  loading: boolean;
  error: unknown;
  componentAdaptedData?: Record<string, unknown>;
  pageAdaptedData?: { title?: string };
  appDecorateList?: unknown[];
  cmsComponents?: unknown[];
  landingPageData?: Record<string, unknown>;
}

export const initialState: AppDecorateState = { loading: false, error: null, cmsComponents: [] };

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_APP_DECORATE_TYPE_LIST]: fetching,
  [ActionTypes.GET_LANDING]: fetching,
  [ActionTypes.GET_CMS_PAGES]: fetching,
  [ActionTypes.GET_CMS_COMPONENTS]: fetching,
  [ActionTypes.GET_COMPONENTS_COMPONENT_ID]: fetching,
  [ActionTypes.GET_CMS_STORE_SERVICE_COMPONENTS]: fetching,
  [ActionTypes.GET_APP_DECORATE_TYPE_LIST_SUCCESS]: (state, { data }) => ({
    ...state,
    loading: false,
    appDecorateList: data?.data,
  }),
  [ActionTypes.GET_LANDING_SUCCESS]: (state, { data }) => ({ ...state, loading: false, landingPageData: data }),
  [ActionTypes.GET_CMS_PAGES_SUCCESS]: (state, { data }) => ({ ...state, loading: false, pageAdaptedData: data }),
  [ActionTypes.GET_CMS_COMPONENTS_SUCCESS]: (state, { data }) => ({ ...state, cmsComponents: data?.component }),
  [ActionTypes.GET_COMPONENTS_COMPONENT_ID_SUCCESS]: (state, { data }) => ({
    ...state,
    loading: false,
    componentAdaptedData: data,
  }),
  [ActionTypes.GET_APP_DECORATE_TYPE_LIST_FAILURE]: failure,
  [ActionTypes.GET_LANDING_FAILURE]: failure,
  [ActionTypes.GET_CMS_PAGES_FAILURE]: failure,
  [ActionTypes.GET_COMPONENTS_COMPONENT_ID_FAILURE]: failure,
});
