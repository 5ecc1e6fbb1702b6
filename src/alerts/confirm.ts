import { AlertEvents } from './alert-events';
import type { AlertModel } from './alert-model';
import { AppEvents } from './app-events';

interface Question {
  title?: string;
  message: string;
  /** The texts of the two buttons. */
  no: string;
  yes: string;
}

/** Asks a question in an alert. Another alert that takes its place counts as a no, so that nobody waits for ever. */
export function confirm({ title, message, no, yes }: Question): Promise<boolean> {
  const listeners: string[] = [];
  return new Promise<boolean>((resolve) => {
    AlertEvents.showAlert({
      alertType: AlertEvents.AlertType.POPUP,
      title,
      message,
      leftBtnTxt: no,
      rightBtnTxt: yes,
      onLeftBtnPress: () => resolve(false),
      onRightBtnPress: () => resolve(true),
    });
    for (const kind of Object.values(AlertEvents.AlertType)) {
      listeners.push(AppEvents.addEventListener(kind, ({ hide }: AlertModel) => hide || resolve(false)));
    }
  }).finally(() => {
    for (const listener of listeners) AppEvents.removeEventListener(listener);
  });
}
