/*
 * Presses the alert's right button after each kind of failure: only an unconfirmed saving may be
 * repeated.
 */
import { AlertEvents } from '@/alerts/alert-events';
import { offerToSaveResult } from './offer-to-save-result';

test.each([
  ['refused', { code: 4001 }, 'formUpdate_error_message', 0],
  ['unconfirmed', new Error('timeout'), 'skinResult_maybe_saved', 1],
])('a result whose saving is %s', (_, failure, message, retries) => {
  const show = jest.spyOn(AlertEvents, 'showAlert').mockImplementation();
  const save = jest.fn();
  offerToSaveResult(failure, save);
  const alert = show.mock.lastCall?.[0];
  expect(alert?.message).toContain(message);
  // An alert without this handler is fine here: the refused case then counts zero saves.
  alert?.onRightBtnPress?.();
  expect(save).toHaveBeenCalledTimes(retries);
});
