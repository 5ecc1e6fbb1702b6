import { AppEvents } from './app-events';

export interface ToastMessage {
  text: string;
  /** How long it stays, in milliseconds. */
  duration: number;
  /** Says with a tick that something was done. */
  isDone?: boolean;
}

/** A short message in the middle of the screen that goes by itself. A new one replaces an older one. */
export const Toast = {
  event: 'toast',
  show(text: string, { duration = 1000, isDone }: Partial<Omit<ToastMessage, 'text'>> = {}): void {
    AppEvents.emit(Toast.event, { text, duration, isDone } satisfies ToastMessage);
  },
};
