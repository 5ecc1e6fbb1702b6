/**
 * A memoised selector: it computes its value again only when one of its inputs is another object than last time, so
 * that a connected screen does not render again after every action.
 */
export function memoize<State, const Inputs extends readonly unknown[], Value>(
  inputsOf: (state: State) => Inputs,
  compute: (...inputs: Inputs) => Value,
): (state: State) => Value {
  let last: { inputs: Inputs; value: Value } | undefined;
  return (state) => {
    const inputs = inputsOf(state);
    if (!last?.inputs.every((input, index) => input === inputs[index])) {
      last = { inputs, value: compute(...inputs) };
    }
    return last.value;
  };
}
