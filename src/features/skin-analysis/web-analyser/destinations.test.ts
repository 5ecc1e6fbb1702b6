import { destinationOfLink, destinationOfMessage } from './destinations';

const shop = 'https://shop.example';
const known = { provider: 'https://maker.example/', webShop: shop };

test.each([
  [`${shop}/lc/skin/p/BP_1`, 'category', 'product'],
  [`${shop}/cream/p/BP_1`, 'product', 'product'],
  [`${shop}/p/`, 'nowhere', 'nowhere'],
  [`${shop}/privacy-policy`, 'legal', 'category'],
  [known.provider, 'page', 'category'],
  ['ready', 'page', 'nowhere'],
  ['', 'nowhere', 'nowhere'],
])('"%s" leads to %s as a link and to %s as a message', (address, ofLink, ofMessage) => {
  expect([destinationOfLink(address).kind, destinationOfMessage(address, known).kind]).toEqual([ofLink, ofMessage]);
});

test('an address may contain a variant', () => {
  expect(destinationOfLink(`${shop}/p/BP_10?variant=11`)).toMatchObject({ productCode: 'BP_10', variantCode: '11' });
});
