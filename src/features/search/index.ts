export { SearchHeader } from './bar/SearchHeader';
export { searchHistoryUnder } from './keywords/search-history';
