import { inMarket } from '@test/in-market';
import { bannerHtml, bannerIcon } from '@/ui/social-proof/social-proof-rules';

const SOCIAL_PROOF = { SHOW_SBS: true, SHOW_SUH: true, SHOW_ATB: false, SHOW_CAP: true, SHOW_QPH: true };
beforeEach(() => inMarket('tvyhk', { config: { SOCIAL_PROOF } }));

test.each([
  [{ isPDP: true }, ['SBS', 'CAP', 'QPH']],
  [{ isCart: true }, ['SBS', 'SUH']],
])('the kinds of message that show in %j', (place, shown) => {
  const types = ['SBS', 'SUH', 'ATB', 'CAP', 'QPH', 'other'];
  expect(types.filter((messageType) => bannerIcon({ messageType }, place))).toEqual(shown);
});

test.each([
  ['%3Cb%3E34%3C%2Fb%3E%20in%2024%20hours', [34, 24], '<b>30+</b> in 24 hours'],
  ['90% of 120 buy it again', [120], '90% of 100+ buy it again'],
  ['Popular', [], 'Popular'],
  [undefined, [3], ''],
])('the banner of %s', (fullText, messageParams, html) => expect(bannerHtml({ fullText, messageParams })).toBe(html));
