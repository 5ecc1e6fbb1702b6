import { currentStore } from '@/config/current-store';
import type { AppAction } from '@/store/create-actions';

export const dispatch = (action: AppAction) => currentStore.get()?.dispatch(action);

/** For an answer that nobody waits for. */
export const nothing = () => undefined;
