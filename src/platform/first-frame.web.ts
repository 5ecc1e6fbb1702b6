let coming: Promise<void> | undefined;
let arrive: (() => void) | undefined;

/**
 * In a browser the start runs while the rendering code still loads. Until the first frame no alert can show and no page
 * can open, so whatever may need one waits for it.
 */
export const FirstFrame = {
  /** Called by code that starts before the first frame. Without this call nothing waits. */
  expect(): void {
    coming = new Promise((resolve) => {
      arrive = resolve;
    });
  },

  stands(): void {
    arrive?.();
    coming = undefined;
  },

  /** Undefined when there is no reason to wait. */
  pending: (): Promise<void> | undefined => coming,
};
