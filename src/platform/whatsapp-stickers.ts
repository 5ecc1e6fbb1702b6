import { vendorRecord } from './vendor-record';

/** Pictures are Base64 texts. */
export interface StickerPack {
  identifier: string;
  name: string;
  publisher: string;
  tray_image: string;
  stickers: { emojis: string[]; image_data: string }[];
}

/** Passing on sticker packs needs native code that this build does not include: it records the calls. */
export const WhatsappStickers = {
  /** iOS. */
  async copyDataIntoPasteboard(pack: StickerPack): Promise<void> {
    vendorRecord.add('WhatsappStickers', 'copyDataIntoPasteboard', pack);
  },
  /** Android: fetches the pack that is described at this address. */
  async fetchStickers(url: string): Promise<void> {
    vendorRecord.add('WhatsappStickers', 'fetchStickers', url);
  },
};
