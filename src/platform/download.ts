import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

/** Downloads a document, stores it under its name and offers the apps that can show it. False when that failed. */
export async function downloadDocument(
  address: string,
  name: string,
  mimeType: string,
  headers: Record<string, string>,
): Promise<boolean> {
  try {
    const file = await File.downloadFileAsync(address, new File(Paths.document, name), { headers, idempotent: true });
    await shareAsync(file.uri, { mimeType });
    return true;
  } catch {
    return false;
  }
}
