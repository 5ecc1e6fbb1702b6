/** In milliseconds. */
const QUIET = 400;
const LONGEST_WAIT = 30_000;

/**
 * Runs it once nothing has arrived from the network for a moment, so that it delays no picture of the page in front. A
 * video may never let the network rest: after a while it runs all the same.
 */
export function whenNetworkIdle(fetch: () => void): void {
  let timer: ReturnType<typeof setTimeout>;
  const startedAt = performance.now();
  const observer = new PerformanceObserver(wait);
  function wait(): void {
    clearTimeout(timer);
    const isLate = performance.now() - startedAt > LONGEST_WAIT;
    timer = setTimeout(
      () => {
        observer.disconnect();
        fetch();
      },
      isLate ? 0 : QUIET,
    );
  }
  observer.observe({ type: 'resource' });
  wait();
}
