import { CameraFrame } from './CameraFrame';
import { readScanMessage, type ScanMessage } from './scan-message';

interface Props<Message> {
  url: string;
  /** Its name, for screen readers. */
  label: string;
  /** The page has taken a photo. */
  onScanned: (message: Message & { imageurl: string }) => void;
  /** The page asks to be closed. */
  onClose: () => void;
}

/** A web page that photographs the shopper's face automatically. Give it a new `key` to restart it. */
export function ScanFrame<Message extends ScanMessage>({ url, label, onScanned, onClose }: Props<Message>) {
  function handleMessage(text: string): void {
    const message = readScanMessage<Message>(text);
    if (message === 'close') onClose();
    else if (message) onScanned(message);
  }
  return <CameraFrame url={url} label={label} onText={handleMessage} />;
}
