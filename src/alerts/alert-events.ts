import { MessageCatalogue } from '@/config/language/message-catalogue';
import { type AlertModel, type AlertOptions, AlertType, justClose } from './alert-model';
import { AppEvents } from './app-events';

const shade = 'rgba(12, 51, 58, 0.2)';

let newest: AlertModel | undefined;
let report: (text: string) => void = () => undefined;

function showAlert(options: AlertOptions): void {
  const text = (value: string | null | undefined) =>
    options.isPassStringKey && value ? MessageCatalogue.getMessage(value, true) : (value ?? '');
  const model: AlertModel = {
    alertType: options.alertType,
    hide: !!options.hide,
    navigation: options.navigation,
    title: text(options.title),
    message: text(options.message),
    topImage: options.topImage ?? undefined,
    topImageStyle: options.topImageStyle ?? undefined,
    oneBtnTxt: text(options.oneBtnTxt),
    leftBtnTxt: text(options.leftBtnTxt),
    rightBtnTxt: text(options.rightBtnTxt),
    onOneBtnPress: options.onOneBtnPress ?? justClose,
    onLeftBtnPress: options.onLeftBtnPress ?? justClose,
    onRightBtnPress: options.onRightBtnPress ?? justClose,
    backgroundColor: options.backgroundColor ?? shade,
    freeGiftOOSitems: options.freeGiftOOSitems ?? [],
    isReviewPopup: options.isReviewPopup ?? false,
    isBold: options.isBold ?? false,
  };
  newest = model;
  report(model.title ? `${model.title} - ${model.message}` : model.message);
  AppEvents.emit(model.alertType, model);
}

/**
 * Raises alerts from anywhere, not only from screens. The root component shows the newest one over every screen. It
 * replaces an older one, whose handlers then never run.
 */
export const AlertEvents = {
  AlertType,
  showAlert,
  isNewest: (alert: AlertModel) => alert === newest,
  /** Receives the text of every alert, for session recording, which this room must not import. */
  reportTo(listener: (text: string) => void): void {
    report = listener;
  },
};
