import { useEffect, useRef, useState } from 'react';
import { SPEECHMODE, type SpeechMode, type SpeechReport, type VoiceHandlers } from './speech-mode';

/** How long a report stays visible, in milliseconds. Listening lasts until the next report. */
const shownFor: Partial<Record<SpeechMode, number>> = {
  [SPEECHMODE.RESULT_SUCC]: 2000,
  [SPEECHMODE.RESULT_ERROR]: 2000,
  [SPEECHMODE.RESULT_CANCEL]: 1000,
};

/** Tracks the voice input for a search page: a phrase is shown for a moment, and then passed to `onPhrase`. */
export function useVoiceSearch(onPhrase: (phrase: string) => void) {
  const [report, setReport] = useState<SpeechReport>();
  const [levels, setLevels] = useState<number[]>([]);
  const latest = useRef(onPhrase);
  latest.current = onPhrase;

  useEffect(() => {
    const time = report && shownFor[report.speechMode];
    if (!time) return;
    const timer = setTimeout(() => {
      setReport(undefined);
      setLevels([]);
      if (report.speechMode === SPEECHMODE.RESULT_SUCC) latest.current(report.speechRecognizedText);
    }, time);
    return () => clearTimeout(timer);
  }, [report]);

  const handlers: VoiceHandlers = {
    onWavesChange: setLevels,
    // Every release reports a cancel, even after a phrase or an error: these stay.
    onSpeechSearch: (next) =>
      setReport((shown) => {
        const hasOutcome = shown && shown.speechMode !== SPEECHMODE.PRESSIN_RECORD;
        return hasOutcome && next.speechMode === SPEECHMODE.RESULT_CANCEL ? shown : next;
      }),
  };
  return { handlers, overlay: { report, levels } };
}
