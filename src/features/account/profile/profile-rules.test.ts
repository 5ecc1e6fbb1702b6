import { profileFormId } from './form-id';
import { photoOfLibrary } from './photo-files';
import { withCode } from './save-profile';

test.each([
  ['one', ['member'], 'one'],
  ['member:a;elite:b', ['elite', 'member'], 'b'],
  ['elite:b;member:a', ['elite', 'member'], 'a'],
  ['member;elite:b:c', ['member', 'elite'], 'b'],
  ['member:a', ['eshopper'], 'member:a'],
  ['member:a', undefined, 'member:a'],
])('the setting %s gives the groups %j the form %s', (setting, uids, id) => {
  const groups = uids?.map((uid) => ({ uid }));
  expect(profileFormId(setting, groups)).toBe(id);
});

describe('the saved profile', () => {
  const body = { defaultAddress: { mobileNumber: '061112222' }, otpVerify: { passphrase: '123456' } };

  test('contains no data of a code step that was not needed', () => {
    expect(withCode({ ...body, otpTokenRequest: {} }, undefined)).toEqual({ defaultAddress: body.defaultAddress });
  });

  test.each([
    ['SMS', '61112222', '61112222'],
    ['EMAIL', 'mei@example.com', '061112222'],
  ])('with a code by %s to %s has the number %s', (channel, target, mobileNumber) => {
    expect(withCode(body, { target, token: 't' }, channel)).toEqual({
      defaultAddress: { mobileNumber },
      otpTokenRequest: { target },
      otpVerify: { passphrase: '123456', target, token: 't' },
    });
  });
});

test.each([
  ['file:///a.b/me.HEIC', 'HEIC'],
  ['blob:http://127.0.0.1/5f1c', 'png'],
  ['content://com.photos/12', 'png'],
])('the photo at %s has the extension %s', (path, fileExtension) => {
  const record = { path, sourceURL: path, data: 'data:image/png;base64,AAAA', size: 3, type: 'image/png' };
  expect(photoOfLibrary(record)).toEqual({ fileBase64: 'AAAA', fileExtension, filePath: path });
});
