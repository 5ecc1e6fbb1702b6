import { runInNewContext } from 'node:vm';
import { confirm } from '@/alerts/confirm';
import { Permissions } from '@/flows/permissions';
import { ShareHelper } from '@/flows/share-helper';
import { NavigationService } from '@/navigation/navigation-service';
import { downloadAsBase64, downloadJson } from '@/platform/download-data';
import { openAddress, openSettings } from '@/platform/open-address';
import { shareMedia } from '@/platform/share-media';
import { vendorRecord } from '@/platform/vendor-record';
import { requestOf, userDataScript, type Visitor } from './page-bridge';
import { handlePageMessage } from './page-messages';
import { promptForPermissions } from './permission-prompts';

jest.mock('@/alerts/confirm');
jest.mock('@/platform/download-data');
jest.mock('@/platform/share-media', () => ({ shareMedia: jest.fn() }));
jest.mock('@/platform/open-address', () => ({ hasSettings: true, openAddress: jest.fn(), openSettings: jest.fn() }));
beforeEach(() => jest.clearAllMocks());

const campaign = 'https://green.example.com';

/** The storage content for a page of this origin. */
function storedAt(origin: string, visitor: Visitor) {
  const setItem = jest.fn();
  const script = userDataScript(`${campaign}/start?a=1`, visitor);
  expect(script).not.toContain('</script');
  runInNewContext(script, { URL, location: { origin }, localStorage: { setItem } });
  return JSON.parse(setItem.mock.calls[0]?.[1] ?? 'null');
}

test("the campaign gets the visitor's data unchanged, whatever the name contains; other sites get nothing", () => {
  const guest = { region: 'tvyhk', language: 'en' };
  const member = { cardNumber: '9932', firstName: `O'"\\</script>\u2028`, lastName: '");boom("', profileImage: '' };
  const forGuest = storedAt(campaign, guest);
  expect(Object.keys(forGuest)).toHaveLength(6);
  expect(forGuest).toMatchObject({ appChannel: 'tvyhk', loginDeepLink: 'tolvarytw://tvytw/LOGIN/GoGreenWebView' });
  expect(storedAt(campaign, { ...guest, member })).toEqual({ ...member, ...forGuest });
  expect(storedAt(`${campaign}.evil.test`, { ...guest, member })).toBeNull();
});

const external = (address: string) => ({ kind: 'external', address });
test.each([
  ['tvyhk', 'tolvarytw://tvytw/SIGNUP/GoGreenWebView', { kind: 'signUp' }],
  ['tvyth', 'tolvary://LOGIN/GoGreenWebView', { kind: 'login' }],
  ['tvysg', 'tolvarysg://tvysg/EXURL/?url=?url=https%3A%2F%2Fa.test', external('https://a.test')],
  ['tvysg', 'tolvarysg://tvysg/EXURL/?url=https%3A%2F%2Fa.test%2F%3Furl%3Db', external('https://a.test/?url=b')],
  ['tvysg', 'tolvarysg://tvysg/EXURL/?url=%E0%A4%A', undefined],
  ['tvysg', `${campaign}/next`, undefined],
])('in %s the page goes to %s', (region, url, request) => {
  expect(requestOf(url, region)).toEqual(request);
});

async function overlayDuring(message: string | object): Promise<boolean[]> {
  const states: boolean[] = [];
  await handlePageMessage(typeof message === 'string' ? message : JSON.stringify(message), (is) => states.push(is));
  return states;
}

test('closing takes precedence over sharing, a text needs no overlay, and every failure hides the overlay', async () => {
  const pop = jest.spyOn(NavigationService, 'pop').mockImplementation();
  const shareText = jest.spyOn(ShareHelper, 'openShare').mockResolvedValue();
  await overlayDuring({ action: 'share closeWebview' });
  expect([pop.mock.calls.length, shareText.mock.calls.length]).toEqual([1, 0]);

  expect(await overlayDuring({ action: 'share', type: 'text', title: 'Hi', text: 'Join' })).toEqual([false]);
  expect(shareText).toHaveBeenCalledWith('Join', 'Hi');

  jest.mocked(shareMedia).mockRejectedValue(new Error('The disk is full'));
  expect(await overlayDuring({ action: 'share', type: 'image' })).toEqual([true, false]);
  expect(await overlayDuring('share this')).toEqual([false]);
});

test('an iPhone gets the first sticker pack with its pictures, even if one is missing', async () => {
  const stickers = ['a', 'gone'].map((image_file) => ({ image_file, emojis: ['🌱'] }));
  const names = { identifier: 'id', name: 'Green', publisher: 'Shop' };
  jest.mocked(downloadJson).mockResolvedValue({ sticker_packs: [{ ...names, tray_image_file: 't', stickers }, {}] });
  jest.mocked(downloadAsBase64).mockImplementation(async (at) => (at === 'gone' ? Promise.reject() : `${at}64`));

  expect(await overlayDuring({ action: 'addWhatsAppStickerPack', url: 'pack' })).toEqual([true, false]);
  const pictures = ['a64', ''].map((image_data) => ({ image_data, emojis: ['🌱'] }));
  expect(vendorRecord.of('WhatsappStickers')[0]?.values).toEqual([{ ...names, tray_image: 't64', stickers: pictures }]);
  expect(openAddress).toHaveBeenCalledWith('whatsapp://stickerPack');
});

test('each refused permission is explained in turn, and accepting opens the settings', async () => {
  jest.spyOn(Permissions, 'checkNotificationPermission').mockImplementation(async (tell) => tell(false));
  jest.spyOn(Permissions, 'requestCameraPermission').mockImplementation(async (granted) => granted?.());
  jest.spyOn(Permissions, 'requestAlbumPermission').mockImplementation(async (_, denied) => denied?.());
  jest.mocked(confirm).mockResolvedValueOnce(false).mockResolvedValueOnce(true);

  await promptForPermissions(() => true);
  const titles = jest.mocked(confirm).mock.calls.map(([{ title }]) => title);
  expect(titles).toEqual([expect.stringMatching(/push|notifications/), expect.stringMatching(/album|photos/)]);
  expect(openSettings).toHaveBeenCalledTimes(1);
});
