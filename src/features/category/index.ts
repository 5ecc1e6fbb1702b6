export { CategoryFrame } from './details/CategoryFrame';
export { openSubCategory } from './details/open-sub-category';
