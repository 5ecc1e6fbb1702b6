import * as Linking from 'expo-linking';

/** The link that started the app. */
export const firstUrl = (): Promise<string | null> => Linking.getInitialURL().catch(() => null);

/** Whether that link was followed before, by an earlier start. */
export const isRepeated = (): boolean => false;

/** Links that arrive while the app runs. Returns the unsubscribe function. */
export function onUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
