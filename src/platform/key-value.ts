import AsyncStorage from '@react-native-async-storage/async-storage';

/** Small texts that survive a restart: phones keep them in a database, browsers in localStorage. */
export const KeyValue = {
  read: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  write: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
};
