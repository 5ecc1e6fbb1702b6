export { BeautyProfileHelper } from './helper/beauty-profile-helper';
export { LoginPopup } from './result/LoginPopup';
export { shareAction } from './result/share-action';
