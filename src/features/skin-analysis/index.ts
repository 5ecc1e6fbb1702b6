export { BeautyProfileHelper } from './helper/beauty-profile-helper';
