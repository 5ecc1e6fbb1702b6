export { type SearchBar, SearchHeader, type SearchHeaderProps } from './bar/SearchHeader';
