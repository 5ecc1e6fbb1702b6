// A browser tells little; the phones' module would bring a whole reader of user agents to the start.
export const manufacturer = (): string | null => null;

export const androidApiLevel = (): number | null => null;

export const osVersion = (): string =>
  /(?:Android|OS) (\d[\d._]*)/.exec(navigator.userAgent)?.[1]?.replaceAll('_', '.') ?? '';

export const isEmulator = (): boolean => false;

export const deviceName = (): string => '';
