import { startStore } from '@test/server';
import { Platform } from 'react-native';
import { vendorRecord } from '@/platform/vendor-record';
import { AppConfigActions } from '@/store/app-config/actions';
import { UxcamControl } from './uxcam-control';
import { UxcamEvents } from './uxcam-events';

let app: ReturnType<typeof startStore>;

/** The calls to the service, without the names of screens and members. */
const asked = () =>
  vendorRecord
    .of('sessionRecording')
    .map(({ operation, values }) => (operation.endsWith('Occlusion') ? `${operation} ${values[0]}` : operation))
    .filter((operation) => !/^(tag|set|opt)/.test(operation));

const configure = (UXCAM: object) =>
  app.store.dispatch(AppConfigActions.getBuConfigSuccess({ tvyhk: { UXCAM }, baseSiteId: 'tvyhk' }));
const open = async (route: string, after = 1500) => {
  jest.advanceTimersByTime(after);
  await UxcamControl.uxcamRecordingControl(route);
};

beforeEach(() => {
  jest.useFakeTimers({ now: Date.now() + 10_000 });
  jest.replaceProperty(Platform, 'OS', 'android');
  app = startStore();
  configure({ AOS_ENABLED: true, UXCAM_TOKEN: 'key', ALLOW_SHORT_BREAK_LIST: 'wallet|app' });
  UxcamControl.trackingPermissionForUxcam(true);
  vendorRecord.clear();
});
afterEach(async () => {
  await open('Login');
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  [{ AOS_ENABLED: true, UXCAM_TOKEN: '' }, true],
  [{ IOS_ENABLED: true, UXCAM_TOKEN: 'key' }, true],
  [{ AOS_ENABLED: true, UXCAM_TOKEN: 'key' }, false],
])('nothing is recorded with %j, tracking allowed: %s', async (settings, isAllowed) => {
  configure(settings);
  UxcamControl.trackingPermissionForUxcam(isAllowed);
  await open('Home');
  UxcamEvents.searchEvent('soap');
  expect(asked()).toEqual([]);
});

test('a recording continues across the pages that allow it', async () => {
  await open('Home');
  await open('Login');
  await open('Home');
  await open('CheckoutPaymentGateway');
  expect(asked()).toEqual([
    'applyOcclusion OccludeAllTextFields',
    'startWithConfiguration',
    'stopSessionAndUploadData',
    'startNewSession',
    'stopSessionAndUploadData',
  ]);
});

test('quick changes of page never record a page that must not be recorded', async () => {
  await open('Home');
  await Promise.all([open('Login', 1500), open('Home', 0), open('Login', 0)]);
  await open('Home', 200);
  await open('Login', 200);
  expect(asked().at(-1)).toBe('startNewSession');
  await jest.advanceTimersByTimeAsync(1000);
  expect(asked().at(-1)).toBe('stopSessionAndUploadData');
});

test('a recording ends when the configuration no longer allows it', async () => {
  await open('Home');
  configure({ AOS_ENABLED: false, UXCAM_TOKEN: 'key' });
  await open('Category');
  expect(asked().at(-1)).toBe('stopSessionAndUploadData');
});

test('a payment is hidden until shortly after its end, and the next one at once', async () => {
  await open('Home');
  await UxcamControl.paymentProcess(true, { code: 'card', name: 'Card' });
  expect(app.store.getState().uxcam.paymentMethod).toBe('Card');
  await UxcamControl.paymentProcess(false, '');
  jest.advanceTimersByTime(500);
  await UxcamControl.paymentProcess(true, { code: 'card', name: 'Card' });
  jest.advanceTimersByTime(5000);
  expect(asked().slice(-2)).toEqual(['applyOcclusion Blur', 'applyOcclusion Blur']);
  await UxcamControl.paymentProcess(false, '');
  jest.advanceTimersByTime(1000);
  expect(asked().at(-1)).toBe('removeOcclusion Blur');
  await UxcamControl.paymentProcess(true, { code: 'app', name: 'App' });
  expect(asked().at(-1)).toBe('allowShortBreakForAnotherApp');
});

test('events need their input and get defaults for missing values', async () => {
  await open('Home');
  vendorRecord.clear();
  UxcamEvents.loginSuccessfulEvent('');
  UxcamEvents.couponCodeEvent();
  UxcamEvents.addToCartEvent({ name: 'Soap' });
  UxcamEvents.apiErrorEvent({
    request: {},
    config: { baseURL: 'https://shop', url: '/x?token=1' },
    data: { error: 'bad', error_description: 'very', errors: [{ msgCode: 'A' }, { msgCode: 'B' }] },
  });
  expect(vendorRecord.of('sessionRecording').map(({ values }) => values)).toEqual([
    ['Coupon Code', {}],
    ['Add To Cart', { product_name: 'Soap', price: '', quantity: '' }],
    [
      'API Error',
      {
        error_message: 'error: bad, error_description: very,',
        error_code: 'A,B',
        member_id: '',
        api_endpoint: 'https://shop/x?token=***',
      },
    ],
  ]);
});
