/** Linear pieces for each part of a curve: enough that no corners are visible. */
const STEPS = 10;

/**
 * The ranges of an interpolation that follows a curve between its points. Phones run animations natively, and there
 * `interpolate` is linear only: it ignores its own `easing`.
 */
export function easedInterpolation(inputRange: number[], outputRange: number[], easing: (share: number) => number) {
  const points = [[inputRange[0] ?? 0, outputRange[0] ?? 0] as const];
  inputRange.slice(1).forEach((end, index) => {
    const [start = 0, from = 0, to = 0] = [inputRange[index], outputRange[index], outputRange[index + 1]];
    const steps = from === to ? 1 : STEPS;
    for (let step = 1; step <= steps; step++) {
      const share = step / steps;
      points.push([start + (end - start) * share, from + (to - from) * easing(share)]);
    }
  });
  return { inputRange: points.map(([input]) => input), outputRange: points.map(([, output]) => output) };
}
