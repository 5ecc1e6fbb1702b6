import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { beep } from './beep';

test('a beep leaves the music of the phone alone, during the sound and afterwards', async () => {
  jest.useFakeTimers();
  await beep();
  const player = jest.mocked(createAudioPlayer).mock.results[0]?.value;
  expect(setAudioModeAsync).toHaveBeenCalledWith({ interruptionMode: 'mixWithOthers', playsInSilentMode: false });
  expect([player.play.mock.calls.length, player.release.mock.calls.length]).toEqual([1, 0]);
  jest.runAllTimers();
  expect(player.release).toHaveBeenCalledTimes(1);

  jest.mocked(setAudioModeAsync).mockRejectedValueOnce(new Error('The phone is in a call'));
  await expect(beep()).resolves.toBeUndefined();
  jest.useRealTimers();
});
