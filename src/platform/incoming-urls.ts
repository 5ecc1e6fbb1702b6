import * as Linking from 'expo-linking';

/** The link that started the app. */
export const firstUrl = (): Promise<string | null> => Linking.getInitialURL().catch(() => null);

/** Links that arrive while the app runs. Returns the unsubscribe function. */
export function onUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
