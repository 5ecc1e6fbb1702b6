import { linkTitleCode, readLinkedCard } from './link-address';

const card = { EUID: 'e', CID: 'c', UID: 'u' };

test.each([
  ['/success?EUID=e&CID=c&UID=u', card],
  ['/success?lang=en&UID=u&CID=c&EUID=e#top', card],
  ['/success?info=EUID%3De%26CID%3Dc%26UID%3Du', card],
  ['/success?EUID=a+b==&CID=%22c%22&UID=u', { EUID: 'a+b==', CID: '"c"', UID: 'u' }],
  ['/success?EUID=e&UID=u', undefined],
  ['/success?EUID=e&CID=&UID=u', undefined],
  ['/success', undefined],
  ['/success?done', undefined],
  ['/success?EUID=%E0&CID=c&UID=u', undefined],
  ['/form?EUID=e&CID=c&UID=u', undefined],
])('%s gives %p', (path, found) => {
  expect(readLinkedCard(`https://bank.example${path}`)).toEqual(found);
});

test.each([
  ['https://bank.example/privacyPolicy', 'bankPromotionPolicy.title'],
  ['https://bank.example/terms', 'bankPromotionTNC.title'],
  ['about:blank', undefined],
  ['javascript:alert(1)', undefined],
  ['', undefined],
])('the link %p opens as %p', (url, code) => {
  expect(linkTitleCode(url)).toBe(code);
});
