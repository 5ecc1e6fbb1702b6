/** Closes the sheet: with the password that the backend has accepted, or with undefined. */
export type Answer = (password?: string) => void;

type Show = (question: { answer: Answer } | undefined) => void;

let sheetInFront: Show | undefined;
let pending: Answer | undefined;

/** The current screen's sheet registers itself. When it unmounts, a pending request is cancelled. */
export function offerSheet(show: Show): () => void {
  sheetInFront = show;
  return () => {
    if (sheetInFront === show) sheetInFront = undefined;
    pending?.();
  };
}

/** Resolves with undefined when the member closes the sheet, or has left the screen that renders it. */
export function askOnSheet(): Promise<string | undefined> {
  pending?.();
  const show = sheetInFront;
  if (!show) return Promise.resolve(undefined);
  return new Promise((resolve) => {
    const answer: Answer = (password) => {
      // The backend may accept a password after its sheet was closed.
      if (pending !== answer) return;
      pending = undefined;
      show(undefined);
      resolve(password);
    };
    pending = answer;
    show({ answer });
  });
}
