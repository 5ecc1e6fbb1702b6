import { createApp } from '../app';
import { messages } from '../calls/messages';
import { rules } from './rules';

const app = createApp();

async function ask(path: string, body?: object) {
  const text = JSON.stringify(body);
  const init = body && { method: 'POST', body: text, headers: { 'content-length': String(Buffer.byteLength(text)) } };
  return (await app.request(`/api/v2${path}`, init)).json();
}

const faults = async (path: string, body: object) =>
  ((await ask(path, body)).errors ?? []).map((error: Record<string, string>) => `${error.subject} ${error.msgCode}`);

test('a rejected step returns one error for each invalid field', async () => {
  const body = { firstName: 'R2', email: 'lin@example.com', password: 'Shopping2', confirmPassword: 'Shopping3' };
  expect(await faults('/tvyhk/forms/sampleForm/steps/person/validate', body)).toEqual([
    'firstName R7P1006',
    'lastName R7S0018',
    'confirmPassword E150019',
  ]);
});

test('a district of another region and a number of another country are rejected', async () => {
  const person = { firstName: 'Lin', lastName: 'Ho', mobileNumberCountryCode: '65', mobileNumber: '61234567' };
  const body = { ...person, province: 'HK-KOWLOON', district: 'HK-NEWTERRITORIES-SHATIN', addressLine1: '1 Road' };
  expect(await faults('/tvyhk/forms/mobileAccountCreateDeliveryAddressForm/steps/address/validate', body)).toEqual([
    'mobileNumber E150015',
    'district E150022',
  ]);
});

test('the whole form is validated again at its own link, also when that is read with GET', async () => {
  expect(await faults('/tvyhk/users/registration', { email: 'lin@example.com' })).toContain('terms E150010');
  expect((await ask('/tvyhk/forms/sampleLongForm/submit?field1=a')).received.field1).toBe('a');
});

test('a key may contain the parent of its list', async () => {
  const ids = async (key: string) =>
    (await ask(`/tvytw/fieldOptions/${encodeURIComponent(key)}?lang=en_TW`)).fieldOptions.map(
      ({ id }: { id: string }) => id,
    );
  expect(await ids('CITY/TW')).toContain('TW-TAINANCITY');
  expect(await ids('DISTRICT/TW-TAINANCITY')).toEqual(['TW-TAINANCITY-WESTCENTRAL']);
});

test('the message catalogue has texts for every shared rule', () => {
  const constraints = Object.values(rules).flatMap((rule) => (typeof rule === 'function' ? rule('other') : rule));
  const known = new Set(messages.map(({ messageCode }) => messageCode));
  expect(constraints.filter(({ msgCode }) => !known.has(`RC_${msgCode}`))).toEqual([]);
});

test('the message catalogue has each code once: the app takes the first', () => {
  const codes = messages.map(({ messageCode }) => messageCode);
  expect(codes.filter((code, at) => codes.indexOf(code) !== at)).toEqual([]);
});
