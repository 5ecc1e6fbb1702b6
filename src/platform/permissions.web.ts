import { hasCalendarDouble } from './calendar-double';
import type { DevicePermissions as OnPhones, PermissionName, PermissionState } from './permissions';

export type { PermissionName, PermissionState } from './permissions';

const states: Record<string, PermissionState> = { granted: 'granted', denied: 'blocked', prompt: 'denied' };

async function openMedia(wanted: MediaStreamConstraints): Promise<void> {
  const stream = await navigator.mediaDevices.getUserMedia(wanted);
  for (const track of stream.getTracks()) track.stop();
}

/** Browsers ask when a page uses the feature. */
const uses: Partial<Record<PermissionName, () => Promise<unknown>>> = {
  camera: () => openMedia({ video: true }),
  microphone: () => openMedia({ audio: true }),
  location: () => new Promise((resolve, reject) => navigator.geolocation.getCurrentPosition(resolve, reject)),
};

async function check(name: PermissionName): Promise<PermissionState> {
  // The browser's file picker needs no permission.
  if (name === 'photos') return 'granted';
  if (name === 'calendar' && hasCalendarDouble()) return 'granted';
  if (!uses[name]) return 'unavailable';
  const browserName = (name === 'location' ? 'geolocation' : name) as 'geolocation';
  // Some browsers don't reveal the state for camera and microphone: there only a request shows it.
  const status = await navigator.permissions?.query({ name: browserName }).catch(() => undefined);
  return states[status?.state ?? ''] ?? 'denied';
}

export const DevicePermissions: typeof OnPhones = {
  check,
  async ask(name) {
    const before = await check(name);
    if (before !== 'denied') return before;
    try {
      await uses[name]?.();
      return 'granted';
    } catch {
      return check(name);
    }
  },
};
