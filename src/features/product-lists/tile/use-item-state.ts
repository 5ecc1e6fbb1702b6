import { useState } from 'react';

/**
 * State that belongs to one item: lists recycle a mounted tile for another product, which must not get the previous
 * one's state.
 */
export function useItemState<Value>(owner: unknown, initial: Value): [Value, (value: Value) => void] {
  const [state, setState] = useState({ owner, value: initial });
  return [state.owner === owner ? state.value : initial, (value) => setState({ owner, value })];
}
