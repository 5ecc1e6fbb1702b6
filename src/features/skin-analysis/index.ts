export { BeautyProfileHelper } from './helper/beauty-profile-helper';
export { LoginPopup } from './result/LoginPopup';
export { shareAction } from './result/share-action';
export { looks as routineLooks } from './routine/day-or-night';
export { measuredFace } from './stage/face';
