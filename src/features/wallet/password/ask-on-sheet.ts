/** Closes the sheet: with the password that the backend has accepted, or with nothing. */
export type Answer = (password?: string) => void;

type Show = (question: { answer: Answer } | undefined) => void;

let sheetInFront: Show | undefined;
let pending: Answer | undefined;

/** The sheet of the screen in front offers itself. When it withdraws, an open question is given up. */
export function offerSheet(show: Show): () => void {
  sheetInFront = show;
  return () => {
    if (sheetInFront === show) sheetInFront = undefined;
    pending?.();
  };
}

/** Ends with nothing when the member closes the sheet, or has left the screen that draws it. */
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
