export { FullStyleTextInput } from './bar/FullStyleTextInput';
export { type SearchBar, SearchHeader, type SearchHeaderProps } from './bar/SearchHeader';
export { searchHistoryUnder } from './keywords/search-history';
export { SPEECHMODE, type SpeechReport } from './voice/speech-mode';
export { VoiceRecordView } from './voice/VoiceRecordView';
