import { useAppSelector } from '@/store/use-app-selector';
import { knownServerNow } from './server-clock';

/** The same as `serverNow`, for what is already on the screen when the server's time arrives. */
export const useServerNow = (): number => knownServerNow(useAppSelector(({ app }) => app.serverTime)) ?? Date.now();
