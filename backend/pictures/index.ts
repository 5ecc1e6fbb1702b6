import { drawCaptcha } from '../forms/captcha';
import { lookup } from '../lookup';
import { drawAdvice } from './advice';
import { drawBanner, drawVideo } from './banner';
import { drawBrand } from './brand';
import { drawCardBack } from './card-back';
import { drawCataloguePage } from './catalogue-page';
import { drawDeliveryIcon } from './delivery';
import { drawFloating } from './floating';
import { drawFoundationPicture } from './foundation';
import { drawGreeting } from './greeting';
import { drawHotLook } from './hot-look';
import { drawFlag, drawIcon } from './icon';
import { drawPackshot } from './packshot';
import { drawPaymentIcon } from './payment';
import { drawProfilePicture } from './profile';
import { drawChatRoom, drawQuickLink, drawSign } from './quick-link';
import { drawSkinIcon } from './skin';
import { drawTourPicture } from './tour';

type Query = Record<string, string>;

/** Folders of the media host, and who draws their pictures. */
const folders = lookup<Record<string, (name: string, query: Query) => string | undefined>>({
  products: drawPackshot,
  brands: drawBrand,
  suppliers: drawBrand,
  banners: drawBanner,
  'card-backs': drawCardBack,
  'chat-rooms': drawChatRoom,
  captchas: drawCaptcha,
  catalogues: drawCataloguePage,
  greetings: drawGreeting,
  looks: drawHotLook,
  videos: drawVideo,
  floating: drawFloating,
  categories: drawIcon,
  icons: drawIcon,
  delivery: drawDeliveryIcon,
  payments: drawPaymentIcon,
  advice: drawAdvice,
  profile: drawProfilePicture,
  tour: drawTourPicture,
  signs: drawSign,
  skin: drawSkinIcon,
  foundation: drawFoundationPicture,
  flags: drawFlag,
  'quick-links': drawQuickLink,
});

export function drawPicture(path: string, query: Query): string | undefined {
  const [folder = '', file = ''] = path.split('/');
  return folders[folder]?.(file.replace(/\.svg$/, ''), query);
}
