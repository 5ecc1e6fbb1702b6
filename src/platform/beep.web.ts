let speaker: AudioContext | undefined;

/** The browser makes the tone itself. It plays nothing before the first touch. */
export async function beep(): Promise<void> {
  if (typeof AudioContext === 'undefined' || !navigator.userActivation?.hasBeenActive) return;
  speaker ??= new AudioContext();
  const tone = new OscillatorNode(speaker, { frequency: 1800 });
  tone.connect(new GainNode(speaker, { gain: 0.1 })).connect(speaker.destination);
  tone.start();
  tone.stop(speaker.currentTime + 0.08);
}
