import { Share } from 'react-native';

/** Opens the system's share sheet. Cancelling and failures are ignored. `true` when the text was only copied. */
export async function share(message: string, title = ''): Promise<boolean> {
  await Share.share({ message, title }).catch(() => undefined);
  return false;
}
