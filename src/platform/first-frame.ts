let coming: Promise<void> | undefined;
let arrive: (() => void) | undefined;

/**
 * In a browser the start runs while the code that draws is still on its way. Until the first frame stands no alert can
 * show and no page can open, so whatever may need one waits for it.
 */
export const FirstFrame = {
  /** Called by who begins work before the frame. Without this call nothing waits. */
  expect(): void {
    coming = new Promise((resolve) => {
      arrive = resolve;
    });
  },

  stands(): void {
    arrive?.();
    coming = undefined;
  },

  /** Nothing when there is no reason to wait. */
  pending: (): Promise<void> | undefined => coming,
};
