import { AlertEvents } from './alert-events';
import { AppEvents } from './app-events';

/** Resolves when the alert that is open has closed: by a button, by going back, or because a newer one replaced it. */
export function untilAlertCloses(): Promise<void> {
  const listeners: string[] = [];
  return new Promise<void>((resolve) => {
    for (const kind of Object.values(AlertEvents.AlertType)) {
      listeners.push(AppEvents.addEventListener(kind, () => resolve()));
    }
  }).finally(() => {
    for (const listener of listeners) AppEvents.removeEventListener(listener);
  });
}
