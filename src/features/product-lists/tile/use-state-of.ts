import { useState } from 'react';

/**
 * State that belongs to one thing: lists hand a mounted tile on to another product, which must not find the state of
 * the one before.
 */
export function useStateOf<Value>(owner: unknown, initial: Value): [Value, (value: Value) => void] {
  const [state, setState] = useState({ owner, value: initial });
  return [state.owner === owner ? state.value : initial, (value) => setState({ owner, value })];
}
