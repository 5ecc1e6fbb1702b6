const numbersOf = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10) || 0);

/** 1 when the first version is higher, -1 when the second is, else 0. Parts that are not numbers count as 0. */
export function compareVersions(first = '', second = ''): -1 | 0 | 1 {
  const [a, b] = [numbersOf(first), numbersOf(second)];
  for (let at = 0; at < Math.max(a.length, b.length); at += 1) {
    const difference = (a[at] ?? 0) - (b[at] ?? 0);
    if (difference) return difference > 0 ? 1 : -1;
  }
  return 0;
}
