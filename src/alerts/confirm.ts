import { AlertEvents } from './alert-events';
import { untilAlertCloses } from './until-alert-closes';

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
    void untilAlertCloses().then(() => resolve(false));
  });
}
