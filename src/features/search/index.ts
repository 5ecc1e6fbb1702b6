export { FullStyleTextInput } from './bar/FullStyleTextInput';
export { type SearchBar, SearchHeader, type SearchHeaderProps } from './bar/SearchHeader';
export { HighlightRuns, HighlightText } from './hosted/HighlightText';
export { HitCountText, type HitStats, HitStatsContext } from './hosted/HitCountText';
export { SPEECHMODE, type SpeechReport } from './voice/speech-mode';
export { VoiceRecordView } from './voice/VoiceRecordView';
