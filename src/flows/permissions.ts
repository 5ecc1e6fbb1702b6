import { Platform } from 'react-native';
import { confirm } from '@/alerts/confirm';
import { Dialogs } from '@/alerts/dialogs';
import { AppsFlyerTracker } from '@/analytics/apps-flyer-tracker';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { UxcamControl } from '@/analytics/uxcam-control';
import { delay } from '@/basics/delay';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { androidApiLevel } from '@/platform/device';
import { facebookEvents } from '@/platform/facebook-events';
import { RNInsider } from '@/platform/insider';
import { openSettings } from '@/platform/open-address';
import { DevicePermissions, type PermissionName, type PermissionState } from '@/platform/permissions';
import { untilActive } from '@/platform/until-active';

type Callback = (() => void) | null;

const TRACKING_TRIES = 5;
const TRACKING_PAUSE = 1000;

const isAndroid = () => Platform.OS === 'android';
/** Android 10 has a separate permission for the position in the background. */
const hasBackgroundLocation = () => isAndroid() && (androidApiLevel() ?? 0) >= 29;
/** Since Android 13 the photo chooser needs no permission. */
const choosesPhotosFreely = () => isAndroid() && (androidApiLevel() ?? 0) >= 33;

/** Calls one of the two callbacks, once. An error counts as refused. */
async function answer(question: Promise<boolean>, onGranted?: Callback, onDenied?: Callback): Promise<void> {
  const isGranted = await question.catch(() => false);
  (isGranted ? onGranted : onDenied)?.();
}

const read = (name: PermissionName): Promise<PermissionState> => DevicePermissions.check(name).catch(() => 'denied');

async function ask(name: PermissionName): Promise<PermissionState> {
  Permissions.requestingPermission = true;
  try {
    return await DevicePermissions.ask(name);
  } finally {
    Permissions.requestingPermission = false;
  }
}

const isEnough = (state: PermissionState) => state === 'granted' || state === 'limited';

/**
 * Asks whenever the permission is missing, even if it seems to be blocked: Android also says so of one that it would ask
 * for. A phone whose owner has refused for good answers at once, without a dialog.
 */
async function request(name: PermissionName): Promise<boolean> {
  return isEnough(await DevicePermissions.check(name)) || isEnough(await ask(name));
}

const requester =
  (name: PermissionName) =>
  (onGranted?: Callback, onDenied?: Callback): Promise<void> =>
    answer(request(name), onGranted, onDenied);

/**
 * On iPhones one dialog asks for the position at all times, without which they report no stores nearby. Their owners may
 * allow less: then the app knows the position while it is open.
 */
async function askForPosition(): Promise<PermissionState> {
  if (Platform.OS !== 'ios') return ask('location');
  await ask('backgroundLocation');
  return DevicePermissions.check('location');
}

async function askForLocation(withBackground: boolean): Promise<boolean> {
  if ((await askForPosition()) !== 'granted') return false;
  if (Platform.OS === 'ios') RNInsider.startTrackingGeofence();
  if (withBackground && hasBackgroundLocation()) {
    // Only the settings allow it at all times. The flag is reset when the shopper comes back.
    Permissions.requestingPermission = true;
    openSettings();
  }
  return true;
}

/** Says what a permission is for before the phone asks. */
const explain = (message: string, title?: string): Promise<boolean> =>
  confirm({ title, message, no: I18n.translate('general_cancel'), yes: I18n.translate('general_ok') });

const explainLocation = (): Promise<boolean> =>
  explain(
    MessageCatalogue.getMessage('BACKGROUND_LOCATION_PERMISSION_POPUP_MSG') ||
      I18n.translate('permission_location_content'),
  );

const explainCamera = (): Promise<boolean> =>
  explain(I18n.translate('permission_to_use_camera_msg'), I18n.translate('permission_to_use_camera'));

async function requestCamera(explainFirst: boolean): Promise<boolean> {
  const mustExplain = explainFirst && isAndroid() && (await DevicePermissions.check('camera')) === 'denied';
  return (!mustExplain || (await explainCamera())) && request('camera');
}

async function requestLocation(checkOnly: boolean, withBackground: boolean, explainFirst: boolean): Promise<boolean> {
  const state = await DevicePermissions.check('location');
  if (state === 'granted') return true;
  if (checkOnly) return false;
  // Hardly any dialog follows when the position is blocked: then the explanation would lead nowhere.
  if (explainFirst && isAndroid() && state !== 'blocked' && !(await explainLocation())) return false;
  return askForLocation(withBackground);
}

async function requestCalendar(): Promise<boolean> {
  const state = await DevicePermissions.check('calendar');
  if (state === 'granted' || (await ask('calendar')) === 'granted') return true;
  // Otherwise the shopper has just refused.
  if (state !== 'denied') Dialogs.showLocal('calendar_permission_tips');
  return false;
}

/**
 * iPhones ignore the question while another dialog is open or closing, and leave it undecided. So it waits for that
 * dialog, and is repeated when one came in between.
 */
async function askForTracking(): Promise<PermissionState> {
  for (let tries = 1; ; tries += 1) {
    await untilActive();
    const state = await DevicePermissions.ask('tracking');
    if (state !== 'denied' || tries === TRACKING_TRIES) return state;
    await delay(TRACKING_PAUSE);
  }
}

/** The phone's permissions. Every request ends in exactly one of its two callbacks; the caller explains a refusal. */
export const Permissions = {
  /** True while a system dialog or the settings may have sent the app to the background. */
  requestingPermission: false,
  setRequestingPermission(value: boolean): void {
    Permissions.requestingPermission = value;
  },

  /** `explainFirst` explains why before Android asks. */
  requestCameraPermission: (onGranted?: Callback, onDenied?: Callback, explainFirst = false): Promise<void> =>
    answer(requestCamera(explainFirst), onGranted, onDenied),
  checkCameraPermission: (onGranted: Callback, onDenied: Callback): Promise<void> =>
    answer(
      read('camera').then((state) => state === 'granted'),
      onGranted,
      onDenied,
    ),
  requestAlbumPermission: (onGranted?: Callback, onDenied?: Callback): Promise<void> =>
    answer(choosesPhotosFreely() ? Promise.resolve(true) : request('photos'), onGranted, onDenied),
  /** iPhones show the system's contact picker. */
  requestContactPermission: (onGranted?: Callback, onDenied?: Callback): Promise<void> =>
    answer(Platform.OS === 'ios' ? Promise.resolve(true) : request('contacts'), onGranted, onDenied),
  requestCalendarPermission: (onGranted?: Callback, onDenied?: Callback): Promise<void> =>
    answer(requestCalendar(), onGranted, onDenied),

  requestNotificationPermission: (onGranted?: Callback, onDenied?: Callback, checkOnly = false): Promise<void> =>
    answer(
      checkOnly ? read('notifications').then((state) => state === 'granted') : request('notifications'),
      onGranted,
      onDenied,
    ),
  async checkNotificationPermission(onResult: (isGranted: boolean) => void): Promise<void> {
    onResult((await read('notifications')) === 'granted');
  },

  /**
   * `withBackground` continues to the settings, where the position can be allowed at all times; `explainFirst` explains
   * why before Android asks. An approximate position is enough.
   */
  requestLocationPermission: (
    onGranted?: Callback,
    onDenied?: Callback,
    checkOnly = false,
    withBackground = false,
    explainFirst = false,
  ): Promise<void> => answer(requestLocation(checkOnly, withBackground, explainFirst), onGranted, onDenied),
  /** Whether the app may read the position, in the background too where the phone distinguishes that. */
  async checkLocationPermission(onResult: (isGranted: boolean) => void): Promise<void> {
    const isGranted = await Permissions.isLocationReadGranted();
    onResult(isGranted && (!hasBackgroundLocation() || (await read('backgroundLocation')) === 'granted'));
  },
  isLocationReadGranted: async (): Promise<boolean> => (await read('location')) === 'granted',

  requestPermissionTransparency: askForTracking,
  /**
   * Asks iPhone owners whether they may be tracked across apps, and reports the answer to the trackers that depend on
   * it.
   */
  async requestIDFAPermission(): Promise<void> {
    if (Platform.OS === 'ios') {
      const isAllowed = (await Permissions.requestPermissionTransparency()) === 'granted';
      if (InsiderTracker.getInsiderIsInit()) InsiderTracker.setGDPRConsent(true);
      InsiderTracker.allowCollection(isAllowed);
      UxcamControl.trackingPermissionForUxcam(isAllowed);
      AppsFlyerTracker.enableTrackingPermissionForAF(isAllowed);
      if (!isAllowed) return;
    } else {
      UxcamControl.trackingPermissionForUxcam(true);
    }
    await facebookEvents.initializeSDK();
    await facebookEvents.setAdvertiserTrackingEnabled(true);
  },

  // No screen uses these yet.
  requestAudioPermission: requester('microphone'),
  /** Never asks. */
  requestReadPermission: (onGranted?: Callback, onDenied?: Callback): Promise<void> =>
    answer(
      read('photos').then((state) => Platform.OS === 'ios' || state === 'granted' || state === 'limited'),
      onGranted,
      onDenied,
    ),
  requestWritePermission: requester('photos'),
  async checkNotificationPermissionStatus(onStatus: (state: PermissionState) => void): Promise<void> {
    onStatus(await read('notifications'));
  },
};
