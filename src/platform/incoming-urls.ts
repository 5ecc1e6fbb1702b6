import * as Linking from 'expo-linking';

/**
 * The link that opened the app, once. React Native's own call misses it when the phone had ended only the window, or had
 * woken the app without one; and there may be another link each time that the screens mount.
 */
export async function firstUrl(): Promise<string | null> {
  const url = Linking.getLinkingURL();
  Linking.clearInitialURL();
  return url;
}

/** Whether that link was followed before, by an earlier start. */
export const isRepeated = (): boolean => false;

/** Only browsers show the link while the app is open. */
export const followPage = (_page: string | undefined, _isOnTheWay?: boolean): void => undefined;
export const keepLinkOn = followPage;

/** Links that arrive while the app runs. Returns the unsubscribe function. */
export function onUrl(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    listener(url);
    // The phone also keeps it for `firstUrl`, an iPhone only after it has sent this event.
    Linking.clearInitialURL();
  });
  return () => subscription.remove();
}
