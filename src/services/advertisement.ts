import { AdvertisementActions } from '@/store/advertisement/actions';
import { defineCalls } from './engine/define-calls';

export const SplashSaga = defineCalls(AdvertisementActions, {});
