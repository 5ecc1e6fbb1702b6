/** The reports of the voice input. */
export const SPEECHMODE = {
  /** It listens. */
  PRESSIN_RECORD: '0',
  /** The finger has left the bar. */
  RESULT_CANCEL: '2',
  /** A phrase was recognised. */
  RESULT_SUCC: '3',
  /** Nothing was recognised. */
  RESULT_ERROR: '4',
} as const;

export type SpeechMode = (typeof SPEECHMODE)[keyof typeof SPEECHMODE];

export interface SpeechReport {
  speechMode: SpeechMode;
  /** The phrase of a `RESULT_SUCC`; empty in every other report. */
  speechRecognizedText: string;
}

export interface VoiceHandlers {
  onSpeechSearch?: (report: SpeechReport) => void;
  /** The latest sound levels, oldest first. */
  onWavesChange?: (levels: number[]) => void;
}
