import { testShop } from '@test/shop';
import { LogResponseHandler } from '@/network/log-response-handler';
import { vendorRecord } from '@/platform/vendor-record';
import { EGiftCardActions as Gifts } from '@/store/e-gift-card/actions';
import { EWalletActions as Wallet } from '@/store/e-wallet/actions';
import { PaymentActions as Payment } from '@/store/payment/actions';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test('no pay code, card number, wallet token or recipient is logged or sent to a vendor', async () => {
  const { ask, store, settled } = await testShop.enter({ member: true });
  const [ownCard, printedCard, checkCode, password] = ['6280000000000001', '6280000000000004', '482913', '135790'];
  const { ok: payCode } = await ask((d, f) => Gifts.getEGiftCardGenCode({ id: ownCard, password }, d, f));
  const gift = { receiverName: 'Somchai', receiverEmail: 'friend@example.org', message: 'Congratulations' };
  const momo = { momoPayId: 'PAY1', phonenumber: '0912345678', momoToken: 'momo-secret', momoSkus: '' };
  // Most of these are refused, and a refusal is reported with its address.
  for (const request of [
    Wallet.getEWalletValidateTransactionHistory(payCode.barCode),
    Wallet.getEWalletCardList(),
    Wallet.getEWalletTransactionHistory('100', '0', ownCard),
    Gifts.postValidateEGiftCardByCheckCode({ cardId: printedCard, checkCode }),
    Gifts.giftCardDeduction(ownCard, 1000),
    Wallet.transferCouponOrVoucherToAnotherMember({ type: 'phoneNo', value: '69990000', ticketNo: 'EV-1001-7' }),
    Payment.getVerifiyOVOMobileNumber({ mobileNumber: '08123456789' }),
    Payment.postNotifyFromPayment({ pspCode: 'MoMoPay', linkData: momo }),
    Payment.placeOrderCheckout({ orderData: gift }),
  ]) {
    store.dispatch(request);
  }
  await settled();

  const logs = [await LogResponseHandler.getLogRequest(), await LogResponseHandler.getLogResponse()];
  const seen = JSON.stringify([logs, vendorRecord.of()]);
  const secrets = [
    ...[payCode.barCode, ownCard, printedCard, `"${checkCode}"`, `"${password}"`, 'EV-1001-7', '69990000'],
    ...['08123456789', momo.phonenumber, momo.momoToken, 'example.org', gift.receiverName, gift.message],
  ];
  expect(seen).toContain('/byPayCode/***');
  expect(secrets.filter((secret) => seen.includes(secret))).toEqual([]);
});
