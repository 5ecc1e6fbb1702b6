import { testShop } from '@test/shop';
import { MemberSession } from '@/session/member-session';
import { LoginActions } from '@/store/login/actions';
import { MemberPointsActions } from '@/store/member-points/actions';
import { MyAccountActions } from '@/store/my-account/actions';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());
afterEach(() => jest.restoreAllMocks());

/** The paths that are requested when the account opens, while `meanwhile` happens. */
async function openAccount(app: Awaited<ReturnType<typeof testShop.enter>>, meanwhile?: () => void) {
  const before = (await testShop.seen('')).length;
  app.store.dispatch(MyAccountActions.myAccountInit());
  meanwhile?.();
  await app.settled();
  return (await testShop.seen('')).slice(before).map(({ path }) => path);
}

test('the account loads once for two quick visits, after a missing profile, and never for a guest', async () => {
  const app = await testShop.enter();
  expect(await openAccount(app)).toEqual([]);

  await testShop.signIn();
  const [first, ...loads] = await openAccount(app, () => app.store.dispatch(MyAccountActions.myAccountInit()));
  expect([first, loads.length]).toEqual(['/api/v2/tvyhk/users/current', 7]);
  expect((await openAccount(app)).sort()).toEqual(loads.sort());

  const signOut = () => app.store.dispatch(LoginActions.clearUserTokenAndProfile({ baseSiteId: 'tvyhk' }));
  expect(await openAccount(app, signOut)).toEqual([]);
});

test.each([
  ['tvytw', 'member', true, true],
  ['tvytw', 'eshopper', true, undefined],
  ['tvytw', 'member', false, undefined],
  ['tvyhk', 'member', true, undefined],
] as const)('the wallet’s password: %s, %s, cards shown %s', async (market, type, isShown, isSet) => {
  const buConfig = { MYACCOUNT: { SHOW_WALLET: true }, EWALLET: isShown ? { SHOW_PREPAY_AND_EGIFT: true } : undefined };
  const app = await testShop.enter({ market, member: true, buConfig });
  jest.spyOn(MemberSession, 'getMemberType').mockReturnValue(type);
  await openAccount(app);
  expect(app.store.getState().transactionPassword.isSetTransactionPassword).toBe(isSet);
});

test('the balance lists the remaining points, those that expire next first', async () => {
  const { ask } = await testShop.enter({ member: true });
  const entries = [
    { pointsBalance: 120, expirationDate: '2031-03-28T00:00:00Z' },
    { pointsBalance: 0, expirationDate: '2031-01-31' },
    { pointsBalance: 0.5, expirationDate: '2031-01-31' },
    { pointsBalance: 7, expirationDate: '2031-03-03' },
    { pointsBalance: '35', expirationDate: '2031-02-15' },
  ];
  await testShop.failing({
    match: '*/balance',
    body: { pointBalanceInformation: { overallPointsBalance: 162, entries } },
  });
  const { ok } = await ask((d, f) => MemberPointsActions.getUsersUserIdMemberPointBalance({}, d, f));
  expect(ok.pointBalanceInformation).toEqual({
    overallPointsBalance: 162,
    entries: [entries[4], entries[3], entries[0]],
  });
});
