import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** Longer than the sound, in milliseconds. */
const PLAYING_TIME = 1000;

/** A short tone. The phone's music goes on, and a muted phone stays silent. */
export async function beep(): Promise<void> {
  try {
    // Set each time, as the speech recognition has a mode of its own.
    await setAudioModeAsync({ interruptionMode: 'mixWithOthers', playsInSilentMode: false });
    const player = createAudioPlayer(require('./beep.wav'));
    // Left alone, it would take the buttons of the headphones from the music.
    setTimeout(() => {
      player.remove();
      player.release();
    }, PLAYING_TIME);
    player.play();
  } catch {
    // The phone vibrates all the same.
  }
}
