import { I18n } from '@/config/language/i18n';

const signs: Record<string, string> = { '&': '&amp;', '"': '&quot;', '<': '&lt;', '>': '&gt;' };
const escaped = (text: string) => text.replace(/[&"<>]/g, (sign) => signs[sign] ?? sign);

/** The address, if it may be shown in a frame: content can contain anything. */
export const frameAddress = (address: string | undefined): string | undefined =>
  address && /^https?:\/\//i.test(address.trim()) ? address.trim() : undefined;

export const videoPermissions =
  'accelerometer; autoplay; clipboard-write; encrypted-media; gyroscope; picture-in-picture';

/** A page with nothing but a video's player. */
export const playerPage = (address: string): string =>
  `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<style>body{margin:0}iframe{display:block;width:100%;height:100vh;border:0}</style>
<iframe id="iframeId" title="${escaped(I18n.translate('ui_video_player'))}" src="${escaped(address)}" frameborder="0" allow="${videoPermissions}" allowfullscreen></iframe>`;
