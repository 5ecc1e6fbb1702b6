import { call } from 'redux-saga/effects';
import { ApiClients } from '@/network/api-clients';
import { ApiEndpoints } from '@/network/api-endpoints';
import { ContactUsActions } from '@/store/contact-us/actions';
import { defineCalls } from '../engine/define-calls';
import { dispatch, type Steps } from '../engine/steps';

export const ContactUsSaga = defineCalls(ContactUsActions, {
  getContactUsList: {
    mode: 'latest',
    // Uses the client directly: the list depends on neither the device nor the member.
    *steps(): Steps {
      return yield call(ApiClients.kOltApi.get, ApiEndpoints.contactUsListAPI.api);
    },
    success: [dispatch(ContactUsActions.getContactUsListSuccess, 'copy')],
    failure: [dispatch(ContactUsActions.getContactUsListFailure, 'wrappedError')],
    isRead: true,
  },
});
