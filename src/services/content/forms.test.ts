import { testServer } from '@test/server';
import { startServices } from '@test/services';
import { FormActions } from '@/store/form/actions';

let stop: () => void;
beforeAll(async () => {
  stop = await testServer.start();
});
afterAll(() => stop());

const options = (type: string) => ({ fieldOptions: [{ type, id: '1', label: 'One' }] });

test('a form is loaded with the option lists that its fields need', async () => {
  const fields = [
    { type: 'SELECT', fieldOptionType: 'TITLE' },
    { type: 'TEXT', fieldOptionType: 'IGNORED' },
    { type: 'SELECT', fieldOptionType: 'BROKEN' },
    { type: 'MOBILE', fieldOptionType: 'MOBILE_COUNTRY_CODE' },
  ];
  const { ask, store, actions } = startServices({
    '/forms/join': { id: 'join', steps: [{ fields }] },
    '/fieldOptions/TITLE': options('TITLE'),
    '/fieldOptions/MOBILE': options('MOBILE_COUNTRY_CODE'),
  });
  const { ok } = await ask((done, failed) => FormActions.postFormsFormId('join', done, failed));
  expect(ok.data.id).toBe('join');
  expect(testServer.requests[0]?.query.fields).toBe('ASIA_DEFAULT');
  expect(Object.keys(store.getState().app.optionsList).sort()).toEqual(['MOBILE_COUNTRY_CODE', 'TITLE']);
  expect(testServer.seen('/fieldOptions/')).toHaveLength(3);
  expect(store.getState().appUi.loading).toBe(false);
  expect(actions.map(({ type }) => type)).toContain('POST_FORMS_FORM_ID_SUCCESS');
});

test('lists requested by name are returned in order, a failed one as empty', async () => {
  const { ask } = startServices({ '/fieldOptions/A': options('A'), '/fieldOptions/C': options('C') });
  const { ok } = await ask((done, failed) => FormActions.getOptionList(['A', 'B', 'C'], done, failed));
  expect(ok).toEqual([options('A'), undefined, options('C')]);
});

test.each([
  ['PUT', 'forms/a/b?step=1', 'PUT'],
  ['POST', '/forms/a/b?step=1', 'POST'],
  [undefined, '/forms/a/b?step=1', 'POST'],
])('a step with the method %s goes to its own link %s', async (requestMethod, link, method) => {
  const { ask } = startServices({ '/forms/a/b': { nextFormStepId: '2' } });
  const { ok } = await ask((done, failed) =>
    FormActions.postFormStepIdValidateAndPrepareNextStep(link, done, failed, { name: 'Ann' }, requestMethod),
  );
  expect(ok.data.nextFormStepId).toBe('2');
  expect(testServer.requests[0]).toMatchObject({ method, path: '/api/v2/tvyhk/forms/a/b', body: '{"name":"Ann"}' });
  expect(testServer.requests[0]?.query.step).toBe('1');
});

test.each([
  ['tvyhk', { mid: 'mid', pid: 'pid' }],
  ['tvytw', { mid: '2112513', pid: '38520' }],
])('events of %s are sent to the affiliate programme %j', async (region, programme) => {
  const { store, actions, settled } = startServices({ '/track': {} });
  store.dispatch(FormActions.submitTrackOmguk({ action: 'Search', ex2: 'lip & eye', advertisingId: 'ad', region }));
  await settled();
  expect(testServer.requests[0]?.query).toMatchObject({ ...programme, action: 'Search', ex2: 'lip & eye', id: 'ad' });
  expect(actions.at(-1)?.type).toBe('SUBMIT_TRACK_OMGUK_SUCCESS');
});
