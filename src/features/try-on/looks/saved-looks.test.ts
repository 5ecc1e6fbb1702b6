import { AlertEvents } from '@/alerts/alert-events';
import { KeyValue } from '@/platform/key-value';
import type { userWsDTO } from '@/records/member';
import { MemberSession } from '@/session/member-session';
import { hasRoomForLook } from './look-limit';
import { deleteLook, deleteLooksOf, MAXIMUM_SAVED_LOOK, readLooks, type SavedLook, saveMyLook } from './saved-looks';

const mockFiles = new Set<string>();
jest.mock('@/platform/try-on/media', () => ({
  TryOnMedia: {
    async keep(uri: string) {
      mockFiles.add(uri);
      return uri;
    },
    async remove(path: string) {
      if (!mockFiles.delete(path)) throw new Error('No such file');
    },
  },
}));

const hair = { specialItemPosition: 0, effectLevel: 1 };
const paths = async () => (await readLooks(true)).map(({ mediaFilePath }) => mediaFilePath);
const count = () => KeyValue.read('MODIFACE_HAIR_MY_LOOK_COUNT');

beforeEach(async () => {
  jest.restoreAllMocks();
  mockFiles.clear();
  await KeyValue.write('MODIFACE_HAIR_MY_LOOK', 'not a list');
  for (const uri of ['a', 'b', 'c']) await saveMyLook(hair, uri, 'image');
});

test('a retake keeps position and count and deletes the old file; the make-up list is separate', async () => {
  await saveMyLook(hair, 'new', 'image', 'b');
  expect([await paths(), await count(), [...mockFiles]]).toEqual([['a', 'new', 'c'], '3', ['a', 'c', 'new']]);
  expect(await readLooks(false)).toEqual([]);
});

test.each(['read', 'write'] as const)('a failed %s keeps looks and files unchanged', async (step) => {
  jest.spyOn(KeyValue, step).mockRejectedValueOnce(new Error('Storage'));
  await expect(saveMyLook(hair, 'new', 'image', 'b')).rejects.toThrow('Storage');
  expect([await paths(), [...mockFiles]]).toEqual([
    ['a', 'b', 'c'],
    ['a', 'b', 'c'],
  ]);
});

test('a look whose file is missing can still be deleted', async () => {
  mockFiles.delete('a');
  await deleteLook((await readLooks(true))[0] as SavedLook);
  expect([await paths(), await count()]).toEqual([['b', 'c'], '2']);
});

test('a member’s looks are hidden from others on the phone, kept after a change of e-mail address, and deleted with the account', async () => {
  const signIn = (member: userWsDTO | null) => jest.spyOn(MemberSession, 'getUserProfile').mockReturnValue(member);
  const mei = { uid: 'mei@example.com', loyaltyInformation: { memberNumber: '8001' } };
  signIn(mei);
  await saveMyLook(hair, 'mei', 'image');
  expect(await paths()).toEqual(['a', 'b', 'c', 'mei']);
  expect(await KeyValue.read('MODIFACE_HAIR_MY_LOOK')).not.toContain('example.com');

  signIn({ uid: 'arun@example.com' });
  await saveMyLook(hair, 'arun', 'image', 'c');
  await deleteLook((await readLooks(true))[0] as SavedLook);
  expect(await paths()).toEqual(['b', 'arun']);
  signIn(null);
  expect(await paths()).toEqual(['b']);
  signIn({ ...mei, uid: 'new@example.com' });
  expect(await paths()).toEqual(['b', 'mei']);

  await deleteLooksOf(mei);
  expect([await paths(), await count(), [...mockFiles]]).toEqual([['b'], '2', ['b', 'arun']]);
});

test('after the last free place is used, the shopper gets a message', async () => {
  const alert = jest.spyOn(AlertEvents, 'showAlert').mockImplementation();
  for (let at = 3; at < MAXIMUM_SAVED_LOOK - 1; at++) await saveMyLook(hair, `${at}`, 'image');
  expect(await hasRoomForLook(true)).toBe(true);
  await saveMyLook(hair, 'last', 'image');
  expect(await hasRoomForLook(true)).toBe(false);
  expect(alert).toHaveBeenCalledTimes(1);
});
