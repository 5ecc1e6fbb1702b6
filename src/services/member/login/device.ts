import { Platform } from 'react-native';
import { call } from 'redux-saga/effects';
import { registerPushToken } from '@/config/push-registration';
import { ApiEndpoints } from '@/network/api-endpoints';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { LoginActions } from '@/store/login/actions';
import { defineCalls } from '../../engine/define-calls';
import { callback, dispatch, type Steps } from '../../engine/steps';
import { repairProfile } from '../profile';

/** The middleware's name of the platform. */
export const devicePlatform = Platform.OS === 'ios' ? 'IOS' : 'ANDROID';

export const deviceCalls = defineCalls(LoginActions, {
  postDeviceRegister: {
    mode: 'latest',
    before: [repairProfile('saga postDeviceRegister')],
    record: ApiEndpoints.deviceRegisterAPI,
    data: ({ request }) => ({
      platform: devicePlatform,
      updatedUUID: request.updatedUUID || request.data?.updatedUUID || undefined,
    }),
    success: [
      ({ result }) => LocalStorage.saveItem(StorageKey.REGISTER_DEVICE_TOKEN, result?.token),
      dispatch(LoginActions.postDeviceRegisterSuccess, 'copy'),
      dispatch(LoginActions.postDeviceRegisterToken),
      callback('onSuccess', 'body'),
      callback('data.onSuccess', 'body'),
    ],
    failure: [
      dispatch(LoginActions.postDeviceRegisterFailure, 'wrappedError'),
      callback('onFail', 'rawError'),
      callback('data.onFail', 'rawError'),
    ],
  },
  postDeviceRegisterToken: {
    mode: 'latest',
    *steps(): Steps {
      yield call(registerPushToken);
    },
  },
});
