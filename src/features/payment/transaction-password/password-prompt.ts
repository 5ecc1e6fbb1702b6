/** What the password sheet is asked to get. */
export interface PasswordPrompt {
  /** Ends with whether the password was right. */
  submit(password: string): Promise<boolean>;
  cancel(): void;
}

let current: PasswordPrompt | undefined;
const listeners = new Set<() => void>();

/** The one question for the transaction password that is open. The sheet of the screen in front shows it. */
export const passwordPrompt = {
  get: (): PasswordPrompt | undefined => current,
  set(prompt: PasswordPrompt | undefined): void {
    current = prompt;
    for (const listener of listeners) listener();
  },
  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
