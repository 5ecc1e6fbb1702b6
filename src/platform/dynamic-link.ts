/**
 * The link through which an app store's visitor opened the app for the first time. The service that remembers it is
 * not part of this build; the device's own links arrive at the root stack.
 */
export async function initialDynamicLink(): Promise<{ url?: string } | null> {
  return null;
}
