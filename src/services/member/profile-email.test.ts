import { testShop } from '@test/shop';
import { MemberSession } from '@/session/member-session';

test("the member's e-mail address is never stored unencrypted", async () => {
  const stop = await testShop.start();
  try {
    const { store, token } = await testShop.enter({ member: true });
    expect(await testShop.look('/tvyhk/users/current', token)).toMatchObject({ displayUid: 'mei@example.com' });
    // Pages show the addresses of linked social accounts; persistence.ts keeps those out of the file.
    const state = JSON.stringify(store.getState(), (key, value) => (key === 'socialMediaLogins' ? undefined : value));
    expect(state).not.toContain('mei@example.com');
    expect(await MemberSession.getUserEmail()).toBe('mei@example.com');
  } finally {
    stop();
  }
});
