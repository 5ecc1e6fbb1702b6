import assert from 'node:assert/strict';
import { journey } from '../support/journey';
import { dismiss, field, sentTo, signIn } from './recovery';
import { openLogin, openSignIn } from './sign-in';

/** What is typed, key by key, and what the backend gets. */
const names = {
  my: {
    '60123456789@example.com': '60123456789@example.com',
    '88-lucky@example.com': '88-lucky@example.com',
    '+60 12-345 6789': '123456789',
    '+65 8123 4567': '+6581234567',
  },
  hk: {
    '88-lucky@example.com': '88-lucky@example.com',
    '+852 6123 4567': '+852-61234567',
    '138 1234 5678': '+86-13812345678',
    '+853 6123 4567': '+85361234567',
    '85361234567': '85361234567',
  },
} as const;

for (const market of ['my', 'hk'] as const) {
  journey(
    `in ${market} an address and a number of another country are sent as typed`,
    { market, link: 'ACCOUNT', hasFailures: true },
    async (page, shop) => {
      await openSignIn(page);
      await openLogin(page);
      for (const typed of Object.keys(names[market])) {
        const name = field(page, /email/i);
        await name.fill('');
        await name.pressSequentially(typed);
        await signIn(page, await name.inputValue());
        await dismiss(page, 'password is not right');
      }
      const tokens = await sentTo(shop, '/oauth/token');
      const sent = tokens.flatMap(({ body }) => (body as { username?: string }).username ?? []);
      assert.deepEqual(sent.sort(), Object.values(names[market]).sort());
    },
  );
}
