const texts = new Map<string, string>();

/** A browser has no keychain: the texts are lost with the page. */
export const SecureStore = {
  read: async (key: string): Promise<string | null> => texts.get(key) ?? null,
  async write(key: string, text: string): Promise<void> {
    texts.set(key, text);
  },
};
