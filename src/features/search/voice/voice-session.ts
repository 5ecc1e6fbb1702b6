import { Platform } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { Permissions } from '@/flows/permissions';
import { deviceLanguages } from '@/platform/device-languages';
import { DICTATION_IS_OFF, Speech } from '@/platform/speech';
import { askForDictation } from './ask-for-dictation';
import { SPEECHMODE, type SpeechMode, type VoiceHandlers } from './speech-mode';

const LEVELS = 60;
/** The pause after each press, during which the last words are still recognised. */
const REST = 2000;
/** iPhones keep improving a phrase. The last version counts, this long after it arrived. */
const SETTLED = 1500;

/** A volume for the animated waves. */
function waveOf(volume: number): number {
  const level = Math.max(0, Math.round(volume * 100) / 100);
  return Platform.OS === 'ios' && level <= 2.2 ? level : level * 3.5;
}

/** A first press only asks for the permission: by the time of the answer the finger has left the bar. */
async function mayListen(): Promise<boolean> {
  const state = await Speech.checkPermission();
  // Also when it seems to be blocked: Android says so of some permissions that it would ask for.
  if (state === 'denied' || state === 'blocked') {
    Permissions.setRequestingPermission(true);
    await Speech.askPermission().finally(() => Permissions.setRequestingPermission(false));
  }
  return state === 'granted';
}

/** The interaction of one voice bar with the speech recogniser, from press to phrase. */
export class VoiceSession {
  private isHeld = false;
  private isResting = false;
  /** The finger left the bar to cancel: later results are not searched for. */
  private isCancelled = false;
  private levels: number[] = [];
  /** Only every second volume is used. */
  private takesLevel = true;
  private press: Promise<boolean> = Promise.resolve(false);
  private timers: Partial<Record<'phrase' | 'rest' | 'cancel', ReturnType<typeof setTimeout>>> = {};
  private stopListening?: () => void;

  constructor(
    private readonly handlers: () => VoiceHandlers,
    private readonly onState: (state: { isHeld: boolean; isResting: boolean }) => void,
  ) {}

  open(): void {
    this.stopListening = Speech.listen({
      onResults: (phrases) => this.take(phrases),
      onError: (message) => {
        if (this.isHeld) this.report(SPEECHMODE.RESULT_ERROR);
        if (message === DICTATION_IS_OFF) askForDictation();
      },
      onVolume: (volume) => this.hear(volume),
    });
  }

  close(): void {
    for (const timer of Object.values(this.timers)) clearTimeout(timer);
    this.isHeld = false;
    this.stopListening?.();
    this.stopListening = undefined;
  }

  pressIn(): void {
    if (!this.isHeld && !this.isResting) this.press = this.begin().catch(() => false);
  }

  /** The finger was lifted, or has left the area around the bar. */
  async pressOut(hasLeft = false): Promise<void> {
    const press = this.press;
    this.press = Promise.resolve(false);
    // A quick tap ends before the permission is checked.
    if (!(await press) || !this.isHeld) return;
    this.isCancelled = hasLeft;
    if (hasLeft) clearTimeout(this.timers.phrase);
    this.report(SPEECHMODE.RESULT_CANCEL);
    this.levels = [];
    this.change(false, true);
    this.after('rest', REST, () => this.change(false, false));
    if (hasLeft || !Speech.isRecognizing()) this.cancel();
    else this.after('cancel', REST, () => this.cancel());
  }

  private async begin(): Promise<boolean> {
    const isAllowed = await mayListen();
    // In the meantime the page may have closed, or an earlier press have begun.
    if (!isAllowed || !this.stopListening || this.isHeld || this.isResting) return false;
    // Another page's bar may have started listening since.
    this.open();
    this.isCancelled = false;
    this.takesLevel = true;
    this.change(true, false);
    try {
      Speech.start(deviceLanguages()[0]);
    } catch {
      // Reported by the recogniser's own error, if at all.
    }
    this.report(SPEECHMODE.PRESSIN_RECORD);
    return true;
  }

  private cancel(): void {
    try {
      Speech.cancel();
    } catch {
      // The recognition had already ended by itself.
    }
  }

  private take(phrases: string[]): void {
    clearTimeout(this.timers.phrase);
    if (this.isCancelled) return;
    if (Platform.OS !== 'ios') this.report(SPEECHMODE.RESULT_SUCC, phrases[0]);
    else this.after('phrase', SETTLED, () => this.report(SPEECHMODE.RESULT_SUCC, phrases.at(-1)));
  }

  private hear(volume: number): void {
    const isTaken = this.takesLevel;
    this.takesLevel = !isTaken;
    if (!isTaken || !this.isHeld) return;
    const wave = waveOf(volume);
    if (wave > 0) this.levels = [...this.levels, wave].slice(-LEVELS);
    this.handlers().onWavesChange?.(this.levels);
  }

  private report(speechMode: SpeechMode, speechRecognizedText = ''): void {
    FaEventLog.sendFAEventLog(FaEventName.VOICE_SEARCH, { speechRecognizedText });
    this.handlers().onSpeechSearch?.({ speechMode, speechRecognizedText });
  }

  private change(isHeld: boolean, isResting: boolean): void {
    this.isHeld = isHeld;
    this.isResting = isResting;
    this.onState({ isHeld, isResting });
  }

  private after(name: keyof typeof this.timers, delay: number, run: () => void): void {
    clearTimeout(this.timers[name]);
    this.timers[name] = setTimeout(run, delay);
  }
}
