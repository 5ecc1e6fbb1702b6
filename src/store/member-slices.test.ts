import { AddressActions } from './address/actions';
import { BiometricActions } from './biometric/actions';
import { CouponCodeActions } from './coupon-code/actions';
import type { AppAction } from './create-actions';
import { ECouponVoucherActions } from './e-coupon-voucher/actions';
import { EGiftCardActions } from './e-gift-card/actions';
import { EPrepayCardActions } from './e-prepay-card/actions';
import { EWalletActions } from './e-wallet/actions';
import { HomeActions } from './home/actions';
import { InboxActions } from './inbox/actions';
import { MemberPointsActions } from './member-points/actions';
import { PaymentActions } from './payment/actions';
import { PrepaidCardActions } from './prepaid-card/actions';
import { PrepaidcardRechargeActions } from './prepaidcard-recharge/actions';
import { ProfileActions } from './profile/actions';
import { rootReducer } from './root-reducer';
import { TransactionPasswordActions } from './transaction-password/actions';

const stateAfter = (...actions: AppAction[]) =>
  actions.reduce<ReturnType<typeof rootReducer> | undefined>(rootReducer, undefined) as ReturnType<typeof rootReducer>;

test('a request keeps the old data until its own response arrives, and so does a failure', () => {
  const book = { addresses: [{ id: '1' }] };
  const error = { error: new Error('E1') };
  const failed = [AddressActions.getAddressesSuccess(book), AddressActions.getAddressesFailure(error)];
  expect(stateAfter(...failed).address).toMatchObject({ addressList: book, loading: false, error });
  expect(stateAfter(...failed, AddressActions.getAddressesBilling('current')).address).toMatchObject({
    addressList: book,
    loading: true,
    error: null,
  });
});

test('signing out clears the member’s data', () => {
  const state = stateAfter(
    AddressActions.getAddressesSuccess({ addresses: [{ id: '1' }] }),
    AddressActions.getAddressesSuccess(undefined),
    ProfileActions.getProfileImageSuccess({ data: { image: 'me.jpg' } }),
    ProfileActions.getProfileImageSuccess({}),
    ECouponVoucherActions.getAllEstampForCurrentCustomerSuccess({ entries: [{ accountId: 'MASK8', balance: 3 }] }),
    ECouponVoucherActions.getAllEstampForCurrentCustomerSuccess({}),
    InboxActions.postInboxCountSuccess({ data: [{ status: 'unread', count: 4 }] }),
    InboxActions.postInboxCountSuccess({ data: [] }),
  );
  expect(state.address.addressList).toBeUndefined();
  expect(state.profile.profileImage).toBeUndefined();
  expect(state.ecouponvouchers.estamps).toEqual([]);
  expect(state.inbox.inboxCountInfoList).toEqual([]);
});

test('loading the message count does not overwrite the action of an update', () => {
  const { inbox } = stateAfter(
    InboxActions.postInboxUpdateSuccess({ data: true }),
    InboxActions.postInboxCountSuccess({ data: [{ status: 'unread', count: 1 }] }),
  );
  expect(inbox.action).toBe('POST_INBOX_UPDATE_SUCCESS');
});

test('an unreadable wallet shows no cards, and a rejected check means that no transaction password is set', () => {
  const { eWallet, transactionPassword } = stateAfter(
    EWalletActions.getEWalletCardListSuccess({ EPrepayCard: { cardId: '7' } }),
    EWalletActions.getEWalletCardListFailure({ error: 'E' }),
    TransactionPasswordActions.getCheckTransactionPasswordIsSetSuccess({ ok: true }),
    TransactionPasswordActions.getCheckTransactionPasswordIsSetFailure({ error: 'E' }),
  );
  expect(eWallet).toMatchObject({ eWalletCardsWsDTO: {}, error: { error: 'E' } });
  expect(transactionPassword).toMatchObject({ isSetTransactionPassword: false, data: undefined, error: null });
});

const transfer = { type: 'email', value: 'arun@example.com', ticketNo: '1' } as const;

test.each<[string, AppAction, (state: ReturnType<typeof rootReducer>) => boolean, boolean]>([
  ['paying with points', MemberPointsActions.getPayWithPoints({}), (s) => s.points.loading, true],
  ['loading the balance', MemberPointsActions.getUsersUserIdMemberPointBalance(), (s) => s.points.loading, false],
  ['a pay code', EPrepayCardActions.getEPrepayCardGenCode({}), (s) => s.ePrepay.loading, false],
  ['sharing a coupon', EWalletActions.shareCouponOrVoucherToAnotherMember(transfer), (s) => s.eWallet.loading, false],
  [
    'asking again whether an order is paid',
    PaymentActions.getOrderPaySuccess({ payload: '1' }),
    (s) => s.payment.loading,
    false,
  ],
  ['a recharge', PrepaidCardActions.postPrepaidcardRecharge({}), (s) => s.prepaidCard.loading, true],
  [
    'the prefixed recharge',
    PrepaidcardRechargeActions.postPrepaidcardRecharge('tvytw', 'c', 'current', 'FULL', 500),
    (s) => s.prepaidCard.loading,
    false,
  ],
  ['a coupon code', CouponCodeActions.applyCouponCode('SPRING'), (s) => s.coupon.loading, true],
])('%s shows progress as its screens expect', (_case, action, loading, expected) => {
  expect(loading(stateAfter(action))).toBe(expected);
});

test('a market without a device token gets one, the others keep theirs', () => {
  const { biometric } = stateAfter(
    BiometricActions.setDeviceToken('token-hk', 'tvyhk'),
    BiometricActions.setDeviceToken('token-sg', 'tvysg'),
    BiometricActions.setShouldUseBiometric(true, 'tvysg'),
  );
  expect(biometric.deviceToken).toEqual({ tvymy: null, tvyph: null, tvyhk: 'token-hk', tvysg: 'token-sg' });
  expect(biometric.shouldUseBiometric).toEqual({ tvymy: false, tvyph: false, tvyhk: false, tvysg: true });
});

test('responses are stored where the payment sheet and the gift pages read them', () => {
  const { payment, eGiftCard } = stateAfter(
    PaymentActions.getPaymentImageListSuccess({ status: { code: 1000 }, data: [{ key: 'VISA' }] }),
    PaymentActions.getCVSModesSuccess({ data: [{ key: '7-11' }] }),
    EGiftCardActions.postValidateEGiftCardByCheckCodeSuccess({ cardId: '9' }),
    EGiftCardActions.postAddEGiftCardToCartSuccess({ code: '0090' }),
  );
  expect(payment).toMatchObject({ paymentImageList: [{ key: 'VISA' }], CVSModeListWsDTO: { data: [{ key: '7-11' }] } });
  expect(eGiftCard).toMatchObject({ collectingEGiftcardDTO: { cardId: '9' }, eGiftCardCartData: { code: '0090' } });
});

test('fields of the home page reach the forms that share its action; those of the address table are not used', () => {
  const state = stateAfter(HomeActions.updateReduxData({ homePageInit: true }));
  expect(state.address).toHaveProperty('homePageInit', true);
  expect(state.forgetPassword).toHaveProperty('homePageInit', true);
  expect(rootReducer(state, AddressActions.updateReduxData({ addressFormData: 1 })).address).toBe(state.address);
});
