import { runInNewContext } from 'node:vm';
import { FreshchatInlinePage } from './freshchat-inline-page';

test("a room's values reach the widget unchanged, and none of them can run as script", () => {
  const dataHash = `'");boom();</script><script>boom()//\\`;
  const page = FreshchatInlinePage({ dataHash, chatroomEnv: 'test' }, 'https://chat.example.com');
  const attributes: Record<string, string> = {};
  const document = {
    addEventListener: jest.fn(),
    getElementById: () => null,
    createElement: () => ({
      addEventListener: jest.fn(),
      setAttribute: (name: string, value: string) => Object.assign(attributes, { [name]: value }),
    }),
    getElementsByTagName: () => [{ parentNode: { insertBefore: jest.fn() } }],
  };
  runInNewContext(page.split(/<\/?script>/)[1] ?? '', { document, window: {} });
  expect(attributes).toMatchObject({ 'data-client': dataHash, 'data-bot-hash': '', 'data-env': 'test' });
});
