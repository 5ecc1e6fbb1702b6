export { chooseSubject } from './camera/camera-access';
export { makeUpRoute } from './make-up/make-up-route';
