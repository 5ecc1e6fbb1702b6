/** Browsers let no page set the brightness. */
export const raiseBrightness = (): (() => void) => () => undefined;
