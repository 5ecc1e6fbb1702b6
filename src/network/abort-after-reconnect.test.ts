import { NetworkStatus } from '@/platform/connectivity';
import { abortAfterReconnect } from './abort-after-reconnect';

test('a change that a lost connection has left without an answer ends when the phone is online again', async () => {
  let report: (isConnected: boolean) => void = () => undefined;
  const stop = jest.fn();
  jest.spyOn(NetworkStatus, 'onChange').mockImplementation((listener) => {
    report = listener;
    return stop;
  });
  const aborted = abortAfterReconnect(
    (signal) => new Promise((_, reject) => signal.addEventListener('abort', () => reject(new Error('aborted')))),
  );
  const heard = jest.fn();
  aborted.catch(heard);
  for (const isConnected of [true, true, false]) report(isConnected);
  await Promise.resolve();
  expect(heard).not.toHaveBeenCalled();
  report(true);
  await expect(aborted).rejects.toThrow('aborted');
  expect(stop).toHaveBeenCalledTimes(1);
});
