import type { RootState } from './root-reducer';

/** Keeps the allowed part of a slice, and takes the rest from another state of it. */
type Rule<Slice> = (slice: Slice, other: Slice) => Slice;

/** A slice without a rule does not last. */
export type SliceRules = { readonly [Key in keyof RootState]?: Rule<RootState[Key]> };

const pick = <Slice>(slice: Slice, fields: (keyof Slice)[]) =>
  Object.fromEntries(fields.map((field) => [field, slice[field]]));

export const whole = <Slice>(slice: Slice) => slice;

export const allBut =
  <Slice>(...fields: (keyof NoInfer<Slice>)[]): Rule<Slice> =>
  (slice, other) => ({ ...slice, ...pick(other, fields) });

export const only =
  <Slice>(...fields: (keyof NoInfer<Slice>)[]): Rule<Slice> =>
  (slice, other) => ({ ...other, ...pick(slice, fields) });

/** What the rules keep of a state. Everything else comes from the other one. */
export function keep(rules: SliceRules, state: RootState, other: RootState): RootState {
  const kept = <Key extends keyof RootState>(key: Key): RootState[Key] =>
    state[key] === other[key] ? other[key] : (rules[key]?.(state[key], other[key]) ?? other[key]);
  return Object.fromEntries((Object.keys(state) as (keyof RootState)[]).map((key) => [key, kept(key)])) as RootState;
}
