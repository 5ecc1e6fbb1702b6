import type { ContactUsEntry } from '@/records/contact-us';
import { createReducer, failure, fetching, type Handler } from '../create-reducer';
import { ActionTypes } from './actions';

export interface StaticContentState {
  /** The type of the last contact-us result. */
  action: string;
  loading: boolean;
  error: unknown;
  faqSearchPageWsDTO?: Record<string, unknown>;
  contactList?: ContactUsEntry[];
  staticContentListResponse?: { data?: unknown[] };
}

export const initialState: StaticContentState = { action: '', loading: false, error: null };

const contactUsFailure: Handler<StaticContentState> = (state, action) => ({
  ...failure(state, action),
  action: action.type,
});

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_STATIC_CONTENT_LIST_CATEGORY]: fetching,
  [ActionTypes.GET_CONTACT_US_LIST]: fetching,
  [ActionTypes.GET_FAQ]: fetching,
  [ActionTypes.GET_STATIC_CONTENT_LIST_SUCCESS_CATEGORY]: (state, { data }) => ({
    ...state,
    loading: false,
    staticContentListResponse: data,
  }),
  [ActionTypes.GET_CONTACT_US_LIST_SUCCESS]: (state, { type, data }) => ({
    ...state,
    action: type,
    loading: false,
    contactList: data?.data,
  }),
  [ActionTypes.GET_CONTACT_US_LIST_FAILURE]: contactUsFailure,
  [ActionTypes.GET_FAQ_SUCCESS]: (state, { data }) => ({ ...state, loading: false, faqSearchPageWsDTO: data }),
  [ActionTypes.GET_STATIC_CONTENT_LIST_FAILURE_CATEGORY]: failure,
  [ActionTypes.GET_FAQ_FAILURE]: failure,
});
