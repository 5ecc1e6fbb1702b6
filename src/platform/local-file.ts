import { File } from 'expo-file-system';

/** The content of a file on this device as Base64, and its size in bytes. Rejects when it cannot be read. */
export async function readLocalFile(uri: string): Promise<{ base64: string; size: number }> {
  const file = new File(/^[a-z]+:/i.test(uri) ? uri : `file://${uri}`);
  return { base64: await file.base64(), size: file.size ?? 0 };
}
