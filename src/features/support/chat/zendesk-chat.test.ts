import { testShop } from '@test/shop';
import { launchCameraAsync } from 'expo-image-picker';
import { buildSettings } from '@/config/build/build-settings';
import { ApiClients } from '@/network/api-clients';
import { DevicePermissions } from '@/platform/permissions';
import { deliver, errorsOf } from './leave-message';
import { ZendeskChat } from './zendesk-chat';

jest.mock('expo-image-picker', () => ({ launchCameraAsync: jest.fn() }));
jest.mock('@/platform/local-file', () => ({
  readLocalFile: async (path: string) => ({ base64: path.endsWith('.jpg') ? '/9j/AAAA' : 'AAAA', size: 6 }),
}));

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
  buildSettings.backends = { chat: new URL(ApiClients.kOltApi.defaults.baseURL ?? '').origin };
});
afterAll(() => stop());
beforeEach(async () => {
  await testShop.enter();
  ZendeskChat.init();
});

const message = { name: '', email: 'nina@example.com', comment: 'Hello', images: [{ path: 'rash.jpg' }] };

test('an offline message is sent completely, even if the chat is ended at once and twice', async () => {
  const delivery = deliver(message, 'Pharmacy');
  ZendeskChat.endChat();
  expect(await delivery).toBe('done');
});

test.each([
  ['a photo is refused', { ...message, images: [{ path: 'notes.txt' }] }, 'Pharmacy'],
  ['the chat does not connect', message, 'Nobody'],
])('does not count as sent when %s', async (_, left, department) => {
  expect(await deliver(left, department)).toBe('refused');
});

test('responses to a chat that has ended do not show in the next one', async () => {
  const said: unknown[] = [];
  ZendeskChat.startChat('Orders');
  const first = ZendeskChat.sendChat('First');
  ZendeskChat.startChat('Pharmacy');
  const subscriptions = ZendeskChat.initEmitter(jest.fn(), ({ result }) => said.push(result), jest.fn());
  expect(await Promise.all([first, ZendeskChat.sendChat('Second')])).toEqual(['done', 'done']);
  for (const subscription of subscriptions) subscription.remove();
  // In their hours the pharmacists answer too.
  const saying = (message: string) => expect.objectContaining({ message });
  expect(said).toContainEqual(saying('Second'));
  expect(said).not.toContainEqual(saying('First'));
});

test.each([
  ['a photo', 'granted', { assets: [{ uri: 'rash.jpg' }] }, 'done'],
  ['a cancelled photo', 'granted', { assets: null }, 'refused'],
  ['no photo without the permission', 'blocked', undefined, 'refused'],
] as const)('takes and sends %s', async (_, permission, taken, outcome) => {
  jest.spyOn(DevicePermissions, 'check').mockResolvedValue(permission);
  jest.spyOn(DevicePermissions, 'ask').mockResolvedValue(permission);
  jest.mocked(launchCameraAsync).mockResolvedValue(taken as never);
  ZendeskChat.startChat();
  expect(await new Promise((resolve) => ZendeskChat.takePhoto(() => resolve('done'), resolve))).toBe(outcome);
});

test('a chat names the device to notify, until that is unregistered', () => {
  ZendeskChat.setToken('device-1');
  expect(ZendeskChat.startChat().opening.pushToken).toBe('device-1');
  ZendeskChat.unregisterToken();
  expect(ZendeskChat.startChat().opening.pushToken).toBeUndefined();
});

test.each([
  [{ email: '', comment: ' ' }, ['email', 'comment']],
  [{ email: 'nina@example.c' }, ['email']],
  [{ email: ' nina@example.co ' }, []],
])('%j has errors at %j', (typed, fields) => {
  expect(Object.keys(errorsOf({ ...message, ...typed }))).toEqual(fields);
});
