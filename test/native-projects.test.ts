import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const root = join(__dirname, '..');
const scratch = mkdtempSync(join(tmpdir(), 'native-projects-'));
const read = (path: string) => readFileSync(join(scratch, path), 'utf8');
const found = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, name = '']) => name).sort();

/** The files of this name in the app's libraries, which Android's build joins with the app's own. */
const libraryManifests = () =>
  readdirSync(join(root, 'node_modules'))
    .flatMap((name) =>
      name.startsWith('@') ? readdirSync(join(root, 'node_modules', name)).map((own) => join(name, own)) : name,
    )
    .flatMap((name) => {
      try {
        return readFileSync(join(root, 'node_modules', name, 'android/src/main/AndroidManifest.xml'), 'utf8');
      } catch {
        return [];
      }
    });

beforeAll(() => {
  for (const name of ['app.config.js', 'package.json', 'scripts']) {
    cpSync(join(root, name), join(scratch, name), { recursive: true });
  }
  symlinkSync(join(root, 'node_modules'), join(scratch, 'node_modules'));
  const env = { ...process.env, EXPO_OFFLINE: '1', CI: '1', EXPO_PUBLIC_BACKEND_URL: 'https://shop.example.com' };
  const expo = join(root, 'node_modules/expo/bin/cli');
  execFileSync(process.execPath, [expo, 'prebuild', '--no-install'], { cwd: scratch, env, stdio: 'pipe' });
}, 300_000);

afterAll(() => rmSync(scratch, { recursive: true, force: true }));

test('Android requests the permissions that the features use, and no others', () => {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const permission =
    /<uses-permission(?:-sdk-23)?\s(?![^>]*tools:node="remove")[^>]*android:name="(?:android\.permission\.)?([\w.]+)"/g;
  const removed = found(manifest, /android:name="(?:android\.permission\.)?([\w.]+)" tools:node="remove"/g);
  const asked = new Set([manifest, ...libraryManifests()].flatMap((text) => found(text, permission)));
  expect([...asked].filter((name) => !removed.includes(name)).sort()).toEqual([
    // Offers near a store, also while the app is closed.
    'ACCESS_BACKGROUND_LOCATION',
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'ACCESS_NETWORK_STATE',
    'ACCESS_WIFI_STATE',
    'CAMERA',
    'INTERNET',
    'POST_NOTIFICATIONS',
    // Reminders of sales.
    'READ_CALENDAR',
    // Who gets a gift.
    'READ_CONTACTS',
    // Up to Android 12, as below. Later ones have a photo chooser that needs no permission.
    'READ_EXTERNAL_STORAGE',
    // Watches the stores' surroundings again after a restart.
    'RECEIVE_BOOT_COMPLETED',
    'RECORD_AUDIO',
    'USE_BIOMETRIC',
    'USE_FINGERPRINT',
    'VIBRATE',
    'WRITE_CALENDAR',
    'WRITE_EXTERNAL_STORAGE',
  ]);
  expect(found(manifest, /<data android:scheme="([\w.]+)"\/>/g)).toEqual(['https', 'tolvary']);
  expect(manifest).toContain('<data android:scheme="https" android:host="shop.example.com"/>');
  expect(manifest).toContain('<package android:name="com.tencent.mm"/>');
});

test('iPhones explain each permission in every language', () => {
  const [name = ''] = readdirSync(join(scratch, 'ios')).filter(
    (entry) => entry.startsWith('Retail') && !entry.includes('.'),
  );
  const info = read(`ios/${name}/Info.plist`);
  const reasons = found(info, /<key>(NS\w+UsageDescription)<\/key>/g);
  expect(reasons).toEqual([
    'NSCalendarsFullAccessUsageDescription',
    'NSCalendarsUsageDescription',
    'NSCameraUsageDescription',
    'NSContactsUsageDescription',
    'NSFaceIDUsageDescription',
    'NSLocationAlwaysAndWhenInUseUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    'NSMicrophoneUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
    'NSSpeechRecognitionUsageDescription',
    'NSUserTrackingUsageDescription',
  ]);
  const languages = readdirSync(join(scratch, `ios/${name}/Supporting`)).filter((entry) => entry.endsWith('.lproj'));
  expect(languages).toHaveLength(7);
  for (const language of languages) {
    expect(found(read(`ios/${name}/Supporting/${language}/InfoPlist.strings`), /^(\w+) = "[^"]+";$/gm)).toEqual(
      reasons,
    );
  }
  expect(info).toMatch(/<key>CFBundleURLSchemes<\/key>\s*<array>\s*<string>tolvary<\/string>/);
  expect(info).toMatch(
    /<key>UIBackgroundModes<\/key>\s*<array>(?:\s*<string>\w+<\/string>)*?\s*<string>location<\/string>/,
  );
  expect(found(info, /<string>(hsbcpaymepay|line|octopus|weixin)<\/string>/g)).toHaveLength(4);
  expect(read(`ios/${name}/${name}.entitlements`)).toContain('<string>applinks:shop.example.com</string>');
});
