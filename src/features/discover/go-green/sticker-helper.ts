import { downloadAsBase64, downloadJson } from '@/platform/download-data';
import { openAddress } from '@/platform/open-address';
import { type StickerPack, WhatsappStickers } from '@/platform/whatsapp-stickers';

/** A pack as the campaign describes it, with addresses instead of images. */
interface PackDescription {
  identifier: string;
  name: string;
  publisher: string;
  tray_image_file: string;
  stickers: { image_file: string; emojis: string[] }[];
}

const pictureAt = (address: string) => downloadAsBase64(address).catch(() => '');

async function loadPack(url: string): Promise<StickerPack> {
  const { sticker_packs } = await downloadJson<{ sticker_packs: [PackDescription] }>(url);
  const [{ identifier, name, publisher, tray_image_file, stickers }] = sticker_packs;
  const pack: StickerPack = { identifier, name, publisher, tray_image: await pictureAt(tray_image_file), stickers: [] };
  for (const { image_file, emojis } of stickers) {
    pack.stickers.push({ emojis, image_data: await pictureAt(image_file) });
  }
  return pack;
}

/** Passes the sticker pack that is described at an address to WhatsApp. */
export const StickerHelper = {
  /** iPhones pass the whole pack through the pasteboard. */
  async sendStickersInIOS(url: string): Promise<void> {
    await WhatsappStickers.copyDataIntoPasteboard(await loadPack(url));
    await openAddress('whatsapp://stickerPack');
  },
  sendStickersInAOS: (url: string): Promise<void> => WhatsappStickers.fetchStickers(url),
};
