import { randomUUID } from 'expo-crypto';

/** A version-4 UUID. */
export const randomUuid = (): string => randomUUID();
