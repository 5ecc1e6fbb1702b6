import { currentStore } from '@/store/current-store';
import { Colors } from '@/ui/tokens/design-tokens';
import { AlertEvents } from './alert-events';
import { type AlertModel, AlertType } from './alert-model';
import { AppEvents } from './app-events';
import { Dialogs } from './dialogs';

const shown: AlertModel[] = [];
const last = () => shown[shown.length - 1];
const heard: string[] = [];

beforeAll(() => {
  const appMsgList = [
    { messageCode: 'RC_E110014', message: 'This item is sold out.' },
    { messageCode: 'HELLO', message: 'Hello\\nthere' },
  ];
  const translations = { general_ok: 'OK', general_default_error_message: 'Something went wrong.', ask_title: 'Sure?' };
  const state = { app: { appMsgList, translations }, store: {} };
  currentStore.keep({ getState: () => state, dispatch: jest.fn() } as never);
  for (const kind of Object.values(AlertType)) AppEvents.addEventListener(kind, (alert) => shown.push(alert));
  AlertEvents.reportTo((text) => heard.push(text));
});

test('an alert defaults to empty texts and handlers that do nothing', () => {
  AlertEvents.showAlert({ alertType: AlertType.DIALOG, title: 'Hi', message: 'there' });
  expect(last()).toMatchObject({
    alertType: 'alertDialog',
    hide: false,
    oneBtnTxt: '',
    freeGiftOOSitems: [],
    backgroundColor: Colors.black20,
  });
  expect(() => last()?.onLeftBtnPress()).not.toThrow();
  expect(heard).toEqual(['Hi - there']);
});

test('texts may be codes of the message catalogue', () => {
  const texts = { title: 'HELLO', message: 'NO_SUCH_CODE' };
  AlertEvents.showAlert({ alertType: AlertType.POPUP, ...texts, isPassStringKey: true });
  expect(last()).toMatchObject({ title: 'Hello\nthere', message: 'NO_SUCH_CODE' });
  AlertEvents.showAlert({ alertType: AlertType.POPUP, ...texts });
  expect(last()).toMatchObject(texts);
});

test.each([
  [undefined, 'Something went wrong.'],
  ['', 'Something went wrong.'],
  ['E110014', 'This item is sold out.'],
  ['The card was refused.', 'The card was refused.'],
])('the error %p is shown as %p', (code, message) => {
  Dialogs.showApiError(code);
  expect(last()).toMatchObject({ alertType: 'alertPopup', message, oneBtnTxt: 'OK' });
});

test('translated dialogs show the key if there is no translation, and let the caller override any field', () => {
  Dialogs.showLocalWithTitle('', 'ask_title', { oneBtnTxt: 'Yes', alertType: AlertType.DIALOG });
  expect(last()).toMatchObject({ alertType: 'alertDialog', title: '', message: 'Sure?', oneBtnTxt: 'Yes' });
  Dialogs.showLocal('no_such_key');
  expect(last()?.message).toBe('no_such_key');
});

test('listeners run synchronously until they are removed, also when one removes another', () => {
  const calls: string[] = [];
  const second = () => AppEvents.removeEventListener(id);
  AppEvents.addEventListener('ping', second);
  const id = AppEvents.addEventListener('ping', (payload) => calls.push(payload));
  AppEvents.emit('ping', 'a');
  AppEvents.emit('ping', 'b');
  expect(calls).toEqual(['a']);
});
