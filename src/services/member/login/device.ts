import { Platform } from 'react-native';
import { call } from 'redux-saga/effects';
import { registerPushToken } from '@/config/push-registration';
import { ApiEndpoints } from '@/network/api-endpoints';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { LoginActions } from '@/store/login/actions';
import type { FieldsOf } from '@/store/request-types';
import { defineCalls } from '../../engine/define-calls';
import { callback, dispatch, type Steps } from '../../engine/steps';
import { repairProfile } from '../profile';

/** The middleware's name of the platform. */
export const devicePlatform = Platform.OS === 'ios' ? 'IOS' : 'ANDROID';

const detailsIn = ({ data }: FieldsOf<typeof LoginActions.postDeviceRegister>) =>
  typeof data === 'object' ? data : {};

export const deviceCalls = defineCalls(LoginActions, {
  postDeviceRegister: {
    mode: 'latest',
    before: [repairProfile('saga postDeviceRegister')],
    record: ApiEndpoints.deviceRegisterAPI,
    data: ({ request }) => ({
      platform: devicePlatform,
      updatedUUID: detailsIn(request).updatedUUID || undefined,
    }),
    success: [
      ({ result }) => LocalStorage.saveItem(StorageKey.REGISTER_DEVICE_TOKEN, result?.token),
      dispatch(LoginActions.postDeviceRegisterSuccess, 'copy'),
      dispatch(LoginActions.postDeviceRegisterToken),
      callback('onSuccess', 'body'),
      ({ request, body }) => detailsIn(request).onSuccess?.(body),
    ],
    failure: [
      dispatch(LoginActions.postDeviceRegisterFailure, 'wrappedError'),
      callback('onFail', 'rawError'),
      ({ request, rawError }) => detailsIn(request).onFail?.(rawError),
    ],
    afterLoss: { ignore: 'The middleware asks for another registration when it needs one.' },
  },
  postDeviceRegisterToken: {
    mode: 'latest',
    *steps(): Steps {
      yield call(registerPushToken);
    },
    isRead: true,
  },
});
