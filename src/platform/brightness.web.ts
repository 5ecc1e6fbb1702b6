/** Pages cannot set the brightness. */
export const raiseBrightness = (): (() => void) => () => undefined;
