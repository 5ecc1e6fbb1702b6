/** Waits for the answer, but no longer than this many milliseconds: then the result is undefined. */
export function atMost<Value>(longest: number, answer: Promise<Value>): Promise<Value | undefined> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, longest, undefined);
  });
  return Promise.race([answer, late]).finally(() => clearTimeout(timer));
}
