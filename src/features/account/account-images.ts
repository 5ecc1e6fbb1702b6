import { disc, line, twoTone } from '@/ui/pictures/compose';
import * as icons from '@/ui/pictures/page-icons';
import { Colors, Palette } from '@/ui/tokens/design-tokens';

const profile = disc(icons.userRound, Palette.surface, Palette.accent);
const qrCode = line(icons.qrCode);
const offer = disc(icons.gift, Colors.veryLightBrown, Colors.muddyBrown);
const checked = line(icons.badgeCheck);
const redemption = twoTone(icons.coins);
const eliteRedemption = twoTone(icons.coins, Palette.highlight);

/** The pictures of the account screens. The menu's icons are defined with its entries. */
export const AccountImages = {
  ic_default_profile: () => profile,
  ic_qr_code: () => qrCode,
  ic_member_offer_gold: () => offer,
  ic_status_checked: () => checked,
  ic_redemption_center: () => redemption,
  ic_elite_redemption_center: () => eliteRedemption,
};
