/** Seconds until a deadline, both in milliseconds. Rounded up, so 0 means that the deadline has passed. */
export const secondsLeft = (deadline: number, now: number): number =>
  Math.max(0, Math.ceil((deadline - now) / 1000)) || 0;

export const splitSeconds = (total: number) => ({
  days: Math.trunc(total / 86_400),
  hours: Math.trunc(total / 3600) % 24,
  minutes: Math.trunc(total / 60) % 60,
  seconds: total % 60,
});

const clock = (...parts: number[]) => parts.map((part) => String(Math.trunc(part)).padStart(2, '0')).join(':');

/** 90 seconds are "01:30". */
export const formatMinutes = (total: number): string => clock(total / 60, total % 60);

/** Hours go on beyond a day: "26:01:30". */
export const formatHours = (total: number): string => clock(total / 3600, (total / 60) % 60, total % 60);
