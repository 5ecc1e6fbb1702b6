import { recordingStore } from './recording-store';

/** A `recordingStore` in Hong Kong, whose requests the test answers by their type. */
export function homeStore(changes: Parameters<typeof recordingStore>[0] = {}) {
  const store = recordingStore({ store: { region: 'tvyhk', language: 'en-HK' }, ...changes });
  const { requests } = store;
  /** Calls the request's first callback, or its second, and lets pending promises settle. */
  const call =
    (place: number) =>
    async (type: string, value?: unknown, request = requests(type).at(-1)) => {
      if (!request) throw new Error(`Nobody asked for ${type}`);
      Object.values(request)
        .filter((field) => typeof field === 'function')
        [place](value);
      await jest.advanceTimersByTimeAsync(0);
    };
  return { store, requests, answer: call(0), refuse: call(1) };
}

/** The state of a market whose configuration has these sections. */
export const configured = (config: object) => ({ app: { buConfigList: { tvyhk: config } } });
