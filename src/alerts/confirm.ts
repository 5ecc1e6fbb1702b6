import { AlertEvents } from './alert-events';
import { AppEvents } from './app-events';

interface Question {
  title?: string;
  message: string;
  /** The texts of the two buttons. */
  no: string;
  yes: string;
  /** The other way round, with bold texts. */
  isYesFirst?: boolean;
}

/** Asks a yes/no question in an alert. Any other way of closing it counts as a no, so the promise always settles. */
export function confirm({ title, message, no, yes, isYesFirst = false }: Question): Promise<boolean> {
  const listeners: string[] = [];
  return new Promise<boolean>((resolve) => {
    AlertEvents.showAlert({
      alertType: AlertEvents.AlertType.POPUP,
      title,
      message,
      leftBtnTxt: isYesFirst ? yes : no,
      rightBtnTxt: isYesFirst ? no : yes,
      isBold: isYesFirst,
      // A "no" on the left only closes the alert, so that going back presses it.
      onLeftBtnPress: isYesFirst ? () => resolve(true) : undefined,
      onRightBtnPress: () => resolve(!isYesFirst),
    });
    for (const kind of Object.values(AlertEvents.AlertType)) {
      listeners.push(AppEvents.addEventListener(kind, () => resolve(false)));
    }
  }).finally(() => {
    for (const listener of listeners) AppEvents.removeEventListener(listener);
  });
}
