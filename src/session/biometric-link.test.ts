import { recordingStore } from '@test/recording-store';
import { BiometricLink } from './biometric-link';

const mei = { uid: 'mei', name: 'Mei Lam' };

/** Mei is signed in on a phone that was linked before. */
function phone(linkOwner?: object) {
  return recordingStore({
    store: { region: 'tvysg' },
    user: { user: { tvysg: {} }, userProfile: { tvysg: mei } },
    biometric: { deviceToken: { tvysg: 'link' }, shouldUseBiometric: { tvysg: true }, linkOwner: { tvysg: linkOwner } },
  } as object);
}

test.each([
  ['her own', mei, true],
  ['that of another member', { uid: 'arun' }, false],
  ['one of an earlier version, which names nobody', undefined, true],
])('the link is in use when it is %s', (_, owner, expected) => {
  expect(BiometricLink.isInUse(phone(owner).getState())).toBe(expected);
});

test('a sign-in identifies the owner of an earlier version’s link, and a new link belongs to the member who created it', () => {
  const store = phone();
  BiometricLink.noteOwner();
  expect(store.getState().biometric).toMatchObject({ deviceToken: { tvysg: 'link' }, linkOwner: { tvysg: mei } });

  const taken = phone({ uid: 'arun' });
  BiometricLink.keep('new', 'tvysg');
  expect(taken.getState().biometric).toMatchObject({ deviceToken: { tvysg: 'new' }, linkOwner: { tvysg: mei } });
  BiometricLink.keep('', 'tvysg');
  expect(BiometricLink.owner(taken.getState())).toBeUndefined();
});
