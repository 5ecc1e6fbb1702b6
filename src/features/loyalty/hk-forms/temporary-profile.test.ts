import { TokenCrypto } from '@/session/token-crypto';
import { withPlainEmail } from './temporary-profile';

test.each([
  ['lin@example.com', 'lin@example.com'],
  // A failed decryption returns its input.
  ['c2VjcmV0', undefined],
])('an address that is decrypted to %s is treated as %s', async (decrypted, email) => {
  jest.spyOn(TokenCrypto, 'decryptionEmail').mockResolvedValue(decrypted);
  const { defaultAddress } = await withPlainEmail({ defaultAddress: { email: 'c2VjcmV0', firstName: 'Lin' } });
  expect(defaultAddress).toEqual({ email, firstName: 'Lin' });
});
