import type { ImageStyle, StyleProp } from 'react-native';
import type { ImageSource } from '@/ui/media/image-source';

/** The kinds of alerts; each value is also the name of the event under which such alerts travel. */
export const AlertType = {
  /** A card with one button, or with two side by side when both have a text. */
  POPUP: 'alertPopup',
  /** A card that lists free gifts which are out of stock. */
  POPUPITEMS: 'alertPopupItem',
  /** A card that always has two buttons. */
  DIALOG: 'alertDialog',
} as const;
export type AlertType = (typeof AlertType)[keyof typeof AlertType];

/** The handler of a button that only closes the alert. */
export const justClose = (): void => {};

export interface FreeGiftEntry {
  gwpMessageEntity?: { product?: { name?: string; images?: { url?: string }[] } };
}

/** The record that travels on the alert bus. With `hide` it removes the alert that is shown. */
export interface AlertModel {
  alertType: AlertType;
  hide: boolean;
  navigation?: unknown;
  title: string;
  message: string;
  topImage?: { source: ImageSource; isLottie?: boolean };
  topImageStyle?: StyleProp<ImageStyle>;
  oneBtnTxt: string;
  leftBtnTxt: string;
  rightBtnTxt: string;
  onOneBtnPress: () => void;
  onLeftBtnPress: () => void;
  onRightBtnPress: () => void;
  backgroundColor?: string;
  freeGiftOOSitems: FreeGiftEntry[];
  isReviewPopup: boolean;
  isBold: boolean;
}

/** What a caller gives: any part of the record; what is left out is empty or does nothing. */
export type AlertOptions = { [Field in keyof AlertModel]?: AlertModel[Field] | null } & {
  alertType: AlertType;
  /** The title, message and button texts are codes of the message catalogue. */
  isPassStringKey?: boolean;
};
