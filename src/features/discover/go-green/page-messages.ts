import { Platform } from 'react-native';
import { ShareHelper } from '@/flows/share-helper';
import { NavigationService } from '@/navigation/navigation-service';
import { shareMedia } from '@/platform/share-media';
import { StickerHelper } from './sticker-helper';

type SetLoading = (isLoading: boolean) => void;
type Content = Partial<Record<'type' | 'title' | 'text' | 'url', string>>;

async function share({ type, title = '', text = '', url = '' }: Content, setLoading: SetLoading): Promise<void> {
  if (type !== 'image' && type !== 'video') return ShareHelper.openShare(text, title);
  setLoading(true);
  await shareMedia({ type, title, text, url });
}

async function addStickers({ url = '' }: Content, setLoading: SetLoading): Promise<void> {
  setLoading(true);
  await (Platform.OS === 'ios' ? StickerHelper.sendStickersInIOS(url) : StickerHelper.sendStickersInAOS(url));
}

/** Handles the messages of the campaign's page. A message is recognised by a word anywhere in it. */
export async function handlePageMessage(message: string, setLoading: SetLoading): Promise<void> {
  try {
    if (message.includes('closeWebview')) NavigationService.pop();
    else if (message.includes('addWhatsAppStickerPack')) await addStickers(JSON.parse(message), setLoading);
    else if (message.includes('share')) await share(JSON.parse(message), setLoading);
  } catch {
    // The page expects no answer, and the shopper can press again.
  } finally {
    setLoading(false);
  }
}
