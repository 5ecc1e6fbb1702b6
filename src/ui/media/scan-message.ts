/** The message of a scan page; each service adds fields of its own. */
export interface ScanMessage {
  status?: string | number;
  /** The photo in base64, without "data:". */
  imageurl?: string;
}

export const hasPhoto = <Message extends ScanMessage>(
  message: Message | null | undefined,
): message is Message & { imageurl: string } =>
  (message?.status === 'SCANNED' || message?.status === 1000) &&
  typeof message.imageurl === 'string' &&
  message.imageurl !== '';

/** A message with a photo or a request to close; undefined for any other. */
export function readScanMessage<Message extends ScanMessage>(text: string) {
  try {
    const once = JSON.parse(text);
    // Some pages encode the JSON twice.
    const message: Message | null = typeof once === 'string' ? JSON.parse(once) : once;
    if (message?.status === '9000') return 'close';
    return hasPhoto(message) ? message : undefined;
  } catch {
    return undefined;
  }
}
