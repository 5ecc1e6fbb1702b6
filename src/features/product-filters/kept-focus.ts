/** A phone's screen reader finds its place by itself. */
export const useKeptFocus = (_version: number) => ({ ref: undefined, noteFocus: () => undefined });
