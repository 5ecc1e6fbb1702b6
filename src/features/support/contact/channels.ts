import { Platform } from 'react-native';
import type { FollowUsEntry } from '@/records/contact-us';

/**
 * The addresses to try in turn. A browser reports success for any address, so there the channel's own app is left out.
 */
export const addressesOf = ({ key, content }: FollowUsEntry): string[] =>
  [Platform.OS !== 'web' && key, content].flatMap((address) => address || []);
