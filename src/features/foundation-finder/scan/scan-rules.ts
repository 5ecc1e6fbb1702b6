import type { Environment } from '@/config/build/builds';
import { inFinderFolder } from '../addresses';

/** The message that triggers the capture after the countdown. */
export const CAPTURE = 'captureProfilePic';

/** Lets the page receive the app's messages. Phones deliver them to the window (iOS) or to the document (Android). */
export const captureListener = (os: string): string =>
  `${os === 'android' ? 'document' : 'window'}.addEventListener('message', function (event) {
    if (event.data === '${CAPTURE}') captureProfilePic();
  }); true;`;

export interface Selfie {
  image_key: string;
  avater_url: string;
}

interface FoundationFinderScanMessage {
  status?: 'SCANNING' | 'PROCESSING' | 'UNLOAD' | 'SCANNED';
  data?: { filename?: string; imageurl?: string };
}

/** The action for a message: count down, count down again, continue with a selfie, or nothing. */
export function readScan(text: string): 'SCANNING' | 'UNLOAD' | Selfie | undefined {
  try {
    const { status, data }: FoundationFinderScanMessage = JSON.parse(text);
    if (status === 'SCANNING' || status === 'UNLOAD') return status;
    const { filename, imageurl } = data ?? {};
    if (status !== 'SCANNED' || !filename || !imageurl) return undefined;
    const isWhole = imageurl.includes('data:') || imageurl.includes('https://');
    return { image_key: filename, avater_url: isWhole ? imageurl : inFinderFolder(imageurl) };
  } catch {
    return undefined;
  }
}

/** Web views only support the camera after iOS 14.0. */
export const isUnsupportedSystem = (os: string, version: string): boolean =>
  os === 'ios' && Number.parseFloat(version) <= 14;

/** Emulators have no face to scan, nor have the phones of automated tests. */
export const simulatesScan = (device: { isEmulator: boolean; name: string }, stage: Environment): boolean =>
  device.isEmulator || (device.name.includes('auto-test') && ['sit', 'uat'].includes(stage));
