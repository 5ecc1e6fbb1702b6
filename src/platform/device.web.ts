// A browser reveals little; the phones' module would add a whole user-agent parser to the start.
export const manufacturer = (): string | null => null;

export const androidApiLevel = (): number | null => null;

export const osVersion = (): string =>
  /(?:Android|OS) (\d[\d._]*)/.exec(navigator.userAgent)?.[1]?.replaceAll('_', '.') ?? '';

export const isEmulator = (): boolean => false;

export const deviceName = (): string => '';
