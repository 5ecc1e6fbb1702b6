import { createActions, triplet, typeOf } from './create-actions';

test.each([
  ['getAppIconList', 'GET_APP_ICON_LIST'],
  ['getIPAddress', 'GET_IP_ADDRESS'],
  ['getCRMAccountBalance', 'GET_CRM_ACCOUNT_BALANCE'],
  ['setHSBCVOPToggle', 'SET_HSBCVOP_TOGGLE'],
  ['putLiveStreamCloseAPI', 'PUT_LIVE_STREAM_CLOSE_API'],
  ['postOneClickPayVerifyOTP', 'POST_ONE_CLICK_PAY_VERIFY_OTP'],
  ['getXborderSupportedcountries', 'GET_XBORDER_SUPPORTEDCOUNTRIES'],
  ['setAesEncryptionIV', 'SET_AES_ENCRYPTION_IV'],
])('%s has the type %s', (creator, type) => {
  expect(typeOf(creator)).toBe(type);
});

const { ActionTypes, Actions } = createActions({
  ...triplet('getOrders', ['payload']),
  ...triplet('sendForm', ['payload'], null),
  getCaptcha: null,
});

test('an action contains the declared arguments and nothing else', () => {
  const callback = () => undefined;
  const loose = Actions as unknown as Record<string, (...values: unknown[]) => unknown>;
  expect(loose.getOrders?.({ page: 1 }, callback)).toEqual({ type: 'GET_ORDERS', payload: { page: 1 } });
  expect(loose.getCaptcha?.('unexpected')).toEqual({ type: 'GET_CAPTCHA' });
  expect(Actions.getOrders()).toEqual({ type: 'GET_ORDERS' });
});

test("no parameter can overwrite the action's type", () => {
  expect(() => createActions({ getList: ['type', 'page'] })).toThrow('getList');
});

test('a triplet declares a request, its success and its failure', () => {
  expect(Actions.getOrdersSuccess([1])).toEqual({ type: ActionTypes.GET_ORDERS_SUCCESS, data: [1] });
  expect(Actions.getOrdersFailure('no')).toEqual({ type: ActionTypes.GET_ORDERS_FAILURE, error: 'no' });
  expect(Actions.sendFormSuccess()).toEqual({ type: 'SEND_FORM_SUCCESS' });
});
