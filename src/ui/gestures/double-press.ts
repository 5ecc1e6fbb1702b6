/** For so long after a press a second one, in the same place, is most likely meant for the same button. */
export const DOUBLE_PRESS_MS = 350;
