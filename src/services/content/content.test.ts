import { testShop } from '@test/shop';
import { NetworkError } from '@/network/network-error';
import { AdvertisementActions } from '@/store/advertisement/actions';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { createAppStore } from '@/store/create-store';
import { DiscoverActions } from '@/store/discover/actions';
import { FormActions } from '@/store/form/actions';
import { HomeActions } from '@/store/home/actions';
import { LiveChatActions } from '@/store/live-chat/actions';
import { StoreListActions } from '@/store/store-list/actions';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test('a discover tab without a page keeps the old one and reports the failure', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const { ask, store } = await testShop.enter();
  const load = (done: () => void, failed: () => void) => DiscoverActions.getDiscoverComponentList(done, failed);
  await ask(load);
  const { discover } = store.getState();
  await testShop.failing({ match: 'GET */discover', body: { status: { code: 1000 }, data: [] } });
  expect(await ask(load)).toEqual({ failed: undefined });
  expect(store.getState().discover).toBe(discover);
});

test('a home without a layout sends no requests, and the loading ends', async () => {
  const { store, settled } = await testShop.enter();
  await testShop.failing({ match: 'GET */appDecorate/home', body: { status: { code: 1000 }, data: null } });
  const heard = jest.fn();
  store.dispatch(HomeActions.getAppDecorateListHome(heard, heard));
  await settled();
  expect(store.getState().home.loading).toBe(false);
  expect(heard).not.toHaveBeenCalled();
});

test('the home keeps its advertisements when another page loads its own', async () => {
  const { ask, store } = await testShop.enter({ member: true, email: 'arun@example.com' });
  const load = (type?: string) =>
    ask((done, failed) => AdvertisementActions.getAdvertisementList({ type }, done, failed));
  await load();
  const { advertisementList } = store.getState().splash;
  expect(advertisementList).toContainEqual(expect.objectContaining({ type: 'FLOATING_POPUP_AD' }));
  expect((await load('REDEMPTION_AD')).ok.data).toContainEqual(expect.objectContaining({ type: 'REDEMPTION_AD' }));
  expect(store.getState().splash.advertisementList).toBe(advertisementList);
});

test('pages that load in parallel both get their content', async () => {
  const { ask } = await testShop.enter();
  const load = (pageLabelOrId: string) =>
    ask((done, failed) =>
      AppDecorateActions.getCmsPages({ fields: 'FULL', pageType: 'ContentPage', pageLabelOrId }, done, failed),
    );
  const pages = await Promise.all(['/dmIndex', 'makeup'].map(load));
  expect(pages.map(({ ok }) => ok.title)).toEqual(['Catalogue', 'Make-up']);
});

test('a market without live chat requests no rooms', async () => {
  const { store, settled } = await testShop.enter({ buConfig: { LIVECHAT: undefined } });
  store.dispatch(LiveChatActions.getChatroomConfig());
  await settled();
  expect(await testShop.seen('/chatroom')).toEqual([]);
  expect(store.getState().chat.error).toMatchObject({ error: expect.any(NetworkError) });
});

test('a form of several steps ends with an account', async () => {
  const { ask } = await testShop.enter();
  const { ok } = await ask((done, failed) =>
    FormActions.postFormsFormId('mobileEshopperRegistrationForm', done, failed),
  );
  const form = ok.data;
  const send = (link: string, values: object) =>
    ask((done, failed) => FormActions.postFormStepIdValidateAndPrepareNextStep(link, done, failed, values, 'POST'));
  const person = { firstName: 'Lin', lastName: 'Ho', mobileNumberCountryCode: '852', mobileNumber: '61234567' };
  const refused = await send(form.steps[0].submit, { ...person, mobileNumber: '1234567' });
  expect(refused.failed.getErrorCode()).toBe('E150015');
  const passwords = { password: 'Shopping2', confirmPassword: 'Shopping2' };
  const values = { ...person, ...passwords, email: 'lin@example.com', terms: 'true' };
  expect((await send(form.steps[0].submit, values)).ok.data.nextFormStepId).toBe(form.steps[1].id);
  const otpVerify = { target: person.mobileNumber, passphrase: (await testShop.outbox())[0]?.code };
  expect((await send(form.submit, { ...values, otpVerify })).ok.data.uid).toBeTruthy();
});

test('a restart keeps the countdown of a prescription, but not the viewed stores', async () => {
  const files = new Map<string, string>();
  const storage = {
    read: async (name: string) => files.get(name) ?? null,
    write: async (name: string, text: string) => void files.set(name, text),
  };
  const run = async () => {
    const store = createAppStore(function* () {}, storage);
    await store.restored;
    return store;
  };
  const first = await run();
  first.dispatch(Vaz2uzActions.setAppCartCountDown({ timeSpan: 1_900_000_000 }));
  first.dispatch(StoreListActions.getStoreListSuccess({ stores: [{ name: 'One' }] }));
  await first.flush();
  const { vaz2uz, storeList } = (await run()).getState();
  expect([vaz2uz.timeSpan, storeList.storeListResponse]).toEqual([1_900_000_000, undefined]);
});
