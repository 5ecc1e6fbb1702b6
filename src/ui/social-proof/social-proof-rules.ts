import { roundUpToNearest, type SocialMessage } from '@/analytics/social-proof';
import { decoded } from '@/basics/decoded';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';

export interface BannerPage {
  isCart?: boolean;
  isPDP?: boolean;
}

interface Kind {
  type: string;
  isOn: () => unknown;
  icon: () => ImageSource;
  /** Without one, the kind never shows in the bag. */
  bagIcon?: () => ImageSource;
  isNotForPage?: boolean;
}

const kinds: Kind[] = [
  {
    type: 'SBS',
    isOn: () => BuConfigFlags.isShowSBSSocialProofMessaging(),
    icon: Images.social_proof_message_vector_w,
    bagIcon: Images.social_proof_message_vector,
  },
  {
    type: 'SUH',
    isOn: () => BuConfigFlags.isShowSUHSocialProofMessaging(),
    icon: Images.social_proof_message_heart_w,
    bagIcon: Images.social_proof_message_heart_fill,
    isNotForPage: true,
  },
  {
    type: 'ATB',
    isOn: () => BuConfigFlags.isShowATBSocialProofMessaging(),
    icon: Images.social_proof_message_shopping_cart_w,
    bagIcon: Images.social_proof_message_shopping_cart_fill,
  },
  { type: 'CAP', isOn: () => BuConfigFlags.isShowCAPSocialProofMessaging(), icon: Images.social_proof_message_user_w },
  {
    type: 'QPH',
    isOn: () => BuConfigFlags.isShowQPHSocialProofMessaging(),
    icon: Images.social_proof_message_vector_w,
  },
];

/** The icon of a message's banner; undefined when such messages are not shown in this place. */
export function bannerIcon(message: SocialMessage | undefined, { isCart, isPDP }: BannerPage) {
  const kind = kinds.find(({ type }) => type === message?.messageType);
  if (!kind?.isOn() || (isPDP && kind.isNotForPage)) return undefined;
  return isCart ? kind.bagIcon : kind.icon;
}

/** The message as HTML, with its first count rounded. */
export function bannerHtml({ fullText, messageParams }: SocialMessage): string {
  const html = decoded(fullText ?? '');
  const count = messageParams?.[0];
  return count === undefined ? html : html.replace(String(count), () => roundUpToNearest(count));
}
