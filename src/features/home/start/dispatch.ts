import type { AppAction } from '@/store/create-actions';
import { currentStore } from '@/store/current-store';

export const dispatch = (action: AppAction) => currentStore.get()?.dispatch(action);

/** For an answer that nobody waits for. */
export const nothing = () => undefined;
