import { AlertEvents } from './alert-events';
import { AppEvents } from './app-events';

interface Question {
  title?: string;
  message: string;
  /** The texts of the two buttons. */
  no: string;
  yes: string;
}

/** Asks a yes/no question in an alert. Any other way of closing it counts as a no, so the promise always settles. */
export function confirm({ title, message, no, yes }: Question): Promise<boolean> {
  const listeners: string[] = [];
  return new Promise<boolean>((resolve) => {
    AlertEvents.showAlert({
      alertType: AlertEvents.AlertType.POPUP,
      title,
      message,
      leftBtnTxt: no,
      rightBtnTxt: yes,
      onRightBtnPress: () => resolve(true),
    });
    for (const kind of Object.values(AlertEvents.AlertType)) {
      listeners.push(AppEvents.addEventListener(kind, () => resolve(false)));
    }
  }).finally(() => {
    for (const listener of listeners) AppEvents.removeEventListener(listener);
  });
}
