/** In milliseconds. */
const QUIET = 400;

/** Runs it once nothing has arrived from the network for a moment, so that it delays no picture of the page in front. */
export function whenNetworkIdle(fetch: () => void): void {
  let timer: ReturnType<typeof setTimeout>;
  const observer = new PerformanceObserver(wait);
  function wait(): void {
    clearTimeout(timer);
    timer = setTimeout(() => {
      observer.disconnect();
      fetch();
    }, QUIET);
  }
  observer.observe({ type: 'resource' });
  wait();
}
