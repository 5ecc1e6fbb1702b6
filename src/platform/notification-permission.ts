import { getPermissionsAsync } from 'expo-notifications';

/** Whether the app may show notifications now. Never asks for the permission. */
export async function notificationsGranted(): Promise<boolean> {
  try {
    return (await getPermissionsAsync()).granted;
  } catch {
    return false;
  }
}
