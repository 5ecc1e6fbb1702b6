export { CategoryDetailHeader } from './details/CategoryDetailHeader';
export { CategoryTopBar } from './details/CategoryTopBar';
export { openSubCategory } from './details/open-sub-category';
export { TabGrid } from './details/TabGrid';
