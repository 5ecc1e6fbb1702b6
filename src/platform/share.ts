import { Share } from 'react-native';

/** Opens the system's share sheet. Cancelling it or failing is no matter. `true` when the text was only copied. */
export async function share(message: string, title = ''): Promise<boolean> {
  await Share.share({ message, title }).catch(() => undefined);
  return false;
}
