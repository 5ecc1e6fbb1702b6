import { AppEvents } from './app-events';

export interface ToastMessage {
  text: string;
  /** How long it stays, in milliseconds. */
  duration: number;
  /** Says with a tick that something was done. */
  isDone?: boolean;
  /** Where a press on the toast leads, and its words for it. Such a toast disappears with its page. */
  way?: { label: string; onPress: () => void };
}

/** A glance is enough for a few words; whole sentences stay until they are read. A Chinese character counts as three. */
function readingTime(text: string): number {
  const letters = text.length + 2 * (text.match(/\p{Script=Han}/gu)?.length ?? 0);
  return letters > 40 ? letters * 50 : 1000;
}

/** A short message over the screen that goes by itself. A new one replaces an older one. */
export const Toast = {
  event: 'toast',
  show(text: string, { duration = readingTime(text), ...others }: Partial<Omit<ToastMessage, 'text'>> = {}): void {
    AppEvents.emit(Toast.event, { text, duration, ...others } satisfies ToastMessage);
  },
};
