import { AppEvents } from './app-events';

export interface ToastModel {
  text: string;
  /** In milliseconds. */
  duration: number;
  position: 'top' | 'center' | 'bottom';
}

const event = 'TOAST';

/** One line over the current screen that goes away by itself. The UI kit listens and draws it. */
export const Toast = {
  show(text: string, { duration = 1000, position = 'center' }: Partial<Omit<ToastModel, 'text'>> = {}): void {
    AppEvents.emit(event, { text, duration, position } satisfies ToastModel);
  },
  /** Gives the identifier by which `AppEvents` removes the listener. */
  listen: (listener: (toast: ToastModel) => void): string => AppEvents.addEventListener(event, listener),
};
