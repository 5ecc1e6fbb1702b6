import type { AppAction } from '../create-actions';

// These types carry the domain's name, so that they never meet GET_CONTACT_US_LIST of the static content.
export const ContactUsActionTypes = {
  GET_CONTACT_US_LIST: 'contactusActionTypes/GET_CONTACT_US_LIST',
  GET_CONTACT_US_LIST_SUCCESS: 'contactusActionTypes/GET_CONTACT_US_LIST_SUCCESS',
  GET_CONTACT_US_LIST_FAILURE: 'contactusActionTypes/GET_CONTACT_US_LIST_FAILURE',
} as const;

export const ContactUsActions = {
  getContactUsList: (): AppAction => ({ type: ContactUsActionTypes.GET_CONTACT_US_LIST, payload: {} }),
  getContactUsListSuccess: (contactUsList: unknown): AppAction => ({
    type: ContactUsActionTypes.GET_CONTACT_US_LIST_SUCCESS,
    payload: { contactUsList },
  }),
  getContactUsListFailure: (error: unknown): AppAction => ({
    type: ContactUsActionTypes.GET_CONTACT_US_LIST_FAILURE,
    error,
  }),
};
