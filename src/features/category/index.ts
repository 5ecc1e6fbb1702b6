export { CategoryDetailHeader } from './details/CategoryDetailHeader';
