/*
 * Checks how namesOf remembers Apple's names, with a map in place of the secure store. The four
 * calls build on each other: the first stores the names that the later ones look for.
 */
import { SecureStore } from '@/platform/secure-store';
import { AppleSignInHelper } from './apple-sign-in-helper';

const stored = new Map<string, string>();
beforeEach(() => {
  jest.spyOn(SecureStore, 'read').mockImplementation(async (key) => stored.get(key) ?? null);
  jest.spyOn(SecureStore, 'write').mockImplementation(async (key, text) => void stored.set(key, text));
});

/**
 * Without a given name the family name is null too, as in a later sign-in of the same identity.
 */
const credential = (user: string, givenName: string | null = null) => ({
  user,
  fullName: { givenName, familyName: givenName && 'Reyes' },
  authorizationCode: 'code',
});

test('the name that an identity gave once is used again for it, and for no other', async () => {
  expect(await AppleSignInHelper.namesOf(credential('nina', 'Nina'))).toEqual(['Nina', 'Reyes']);
  expect(await AppleSignInHelper.namesOf(credential('nina'))).toEqual(['Nina', 'Reyes']);
  expect(await AppleSignInHelper.namesOf(credential('rosa'))).toEqual([null, null]);
  expect(await AppleSignInHelper.namesOf(undefined)).toEqual([null, null]);
});
