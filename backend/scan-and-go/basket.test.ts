import { markets } from '../shop/markets';
import { findVariant, type Variant } from '../shop/products';
import type { ScanShopper } from '../state/scan-and-go';
import { shopperRecord } from './basket';

test.each([
  ['400540', 2, 'HK$200.00', undefined],
  ['400540', 3, 'HK$200.00', { name: 'Buy 3, pay for 2', discount: '-HK$100.00' }],
  ['400200', 2, 'HK$160.00', { name: 'Buy 2, save 20%', discount: '-HK$40.00' }],
])('%s × %d: an offer counts at the shelf as online, and is named', (code, quantity, total, offer) => {
  const lines = [{ variant: findVariant(code) as Variant, quantity, unitPrice: 100 }];
  const shopper: ScanShopper = { market: markets.tvyhk, xToken: '', lines, receipts: [] };
  expect(shopperRecord(shopper, 'en')).toMatchObject({ total, lines: [{ total, offer }] });
});
