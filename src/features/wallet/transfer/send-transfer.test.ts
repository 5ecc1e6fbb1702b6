/*
 * Checks what happens when a transfer gets no answer and the same voucher is then sent to somebody
 * else. The recording store holds the requests, so the test decides when and how each is answered.
 * The voucher list and the elapsed time together settle whether a second transfer goes out.
 */
import { recordingStore } from '@test/recording-store';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { sendTransfer } from './send-transfer';

const TRANSFER = 'TRANSFER_COUPON_OR_VOUCHER_TO_ANOTHER_MEMBER';
const LIST = 'GET_LIST_OF_BOTH_COUPON_AND_VOUCHER_OF_A_USER';
const to = (ticketNo: string, value: string) => ({ type: 'phoneNo', value, ticketNo }) as const;
/**
 * Lets the pending promise callbacks run, so that the next request has reached the store.
 */
const settled = () => new Promise(setImmediate);

afterEach(() => jest.restoreAllMocks());

test.each([
  { case: 'has the voucher', isHeld: false, seconds: 5, transfers: 1 },
  { case: 'may still get it', isHeld: true, seconds: 60, transfers: 1 },
  { case: 'did not get it', isHeld: true, seconds: 91, transfers: 2 },
])('after a lost answer another friend is chosen: the first one $case', async ({ isHeld, seconds, transfers }) => {
  const store = recordingStore();
  const alert = jest.spyOn(Dialogs, 'showApiError').mockReturnValue();
  // The code differs per case, since the module's map of unconfirmed transfers outlives a single
  // test.
  const ticketNo = `V${seconds}`;
  const first = sendTransfer(to(ticketNo, '0911111111'));
  await settled();
  store.last(TRANSFER).onFailure(new Error('No answer'));
  expect(await first).toBeUndefined();

  const lostAt = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(lostAt + seconds * 1000);
  const second = sendTransfer(to(ticketNo, '0922222222'));
  await settled();
  // A voucher still in the list has not reached the first friend. At 60 seconds that remains
  // undecided; at 91 it counts as not accepted, so the second transfer is sent.
  store.last(LIST).onSuccess({ vouchers: isHeld ? [{ voucherCode: ticketNo }] : [] });
  await settled();
  expect(store.requests(TRANSFER)).toHaveLength(transfers);
  if (transfers > 1) store.last(TRANSFER).onSuccess();
  const named = I18n.translate('eWallet_transfer_firstAttempt', { R1: '0911111111' });
  const shown = { isSuccess: true, errorMsg: isHeld ? '' : named };
  const isKnown = !isHeld || transfers > 1;
  expect(await second).toEqual(isKnown ? shown : undefined);
  // The first alert belongs to the lost answer; a second one appears when the new attempt stays
  // undecided too.
  expect(alert).toHaveBeenCalledTimes(isKnown ? 1 : 2);
  if (!isKnown) expect(alert).toHaveBeenLastCalledWith(I18n.translate('general_message_firstAttemptOpen'));
});
