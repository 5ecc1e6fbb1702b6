import { startStore } from '@test/server';
import { AxiosError, type AxiosResponse } from 'axios';
import { AppConfigActions } from '@/store/app-config/actions';
import { NetworkError } from './network-error';

const records = [
  { messageCode: 'general_default_error_message', message: 'Sorry' },
  { messageCode: 'RC_E1', heading: 'Sold out', message: 'Try another colour', buttonText: 'Back' },
  { messageCode: 'MARC_9000', message: 'Closed' },
];
const refusal = (data: object) => new AxiosError('400', 'ERR', undefined, undefined, { data } as AxiosResponse);

beforeEach(() => {
  startStore().store.dispatch(AppConfigActions.getAppMsgListSuccess({ data: records }));
});

test.each([
  [
    'two errors with one text',
    refusal({ errors: [{ msgCode: 'E1' }, { msgCode: 'E1' }] }),
    'E1',
    'Sold out\nTry another colour',
  ],
  ['an error without a text', refusal({ errors: [{ message: 'x' }, { msgCode: 'E2' }] }), 'E2', 'Sorry (E2)'],
  ['a refusal without errors', refusal({}), undefined, 'Sorry'],
  ['a lost connection', new AxiosError('lost', 'ERR_NETWORK'), undefined, 'Sorry'],
  ['a middleware status', { code: 9000, message: 'x' }, 9000, 'Closed'],
  ['an exception', new Error('x'), undefined, 'Sorry'],
  ['nothing', undefined, undefined, 'Sorry'],
])('%s', (_name, failure, code, message) => {
  const error = new NetworkError(failure);
  expect([error.getErrorCode(), error.getMessage()]).toEqual([code, message]);
});

test('the button takes its text from the same record', () => {
  expect(new NetworkError(refusal({ errors: [{ msgCode: 'E1' }] })).getButtonText()).toBe('Back');
});
