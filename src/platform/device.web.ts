// A browser tells neither; the phones' module would spend time of the start on reading the user agent.
export const manufacturer = (): string | null => null;

export const androidApiLevel = (): number | null => null;
