import { Colors } from '../tokens/colors';
import { disc, each, label, line, mark, panel, scene, ticket, twoTone } from './compose';
import { getters } from './getters';
import * as icons from './page-icons';

const { white, tolvarGreen, strongPink, purpleBlue, warmGrey } = Colors;

/**
 * Pictures of single pages, which the start does not load: empty, failed and finished pages, backgrounds of cards,
 * coupons and rewards.
 */
export const PageImages = getters({
  // Empty
  ...each(['icon_mybag_empty', 'signup_error_bag'], scene(icons.shoppingBag)),
  emptyWishlist: scene(icons.heart, 'pink'),
  emptyNotifyMe: scene(icons.bell, 'sky'),
  emptyAddressBook: scene(icons.mapPin, 'pink'),
  follow_notfound: scene(icons.searchX, 'sky'),
  video_notfound: scene(icons.video, 'sky'),
  ...each(['coupon_empty_icon', 'icon_empty_coupon_yellow', 'view_coupon'], scene(icons.ticketPercent, 'yellow')),
  icon_empty_transaction: scene(icons.receipt, 'aqua'),
  icon_no_rewards: scene(icons.gift, 'pink'),
  ...each(['illustrationEmptyEstamp', 'icon_eStamp_illustration'], scene(icons.badgeCheck, 'pink')),
  ...each(['pdp_review_empty', 'productReview'], scene(icons.message, 'yellow')),
  vaz2uz_unavailable_icon: scene(icons.stethoscope, 'grey'),

  // Failed
  ...each(
    ['checkout_error', 'checkout_fail_top', 'icon_checkout_payment_error', 'share_fail'],
    scene(icons.alert, 'pink'),
  ),

  // Done
  ...each(['icon_shoppingCelebrate', 'share_success', 'order_review_hk_thank'], scene(icons.party, 'pink')),
  ...each(['icon_illustrationGiftcardSuccess', 'illustrationGiftcardSuccess'], scene(icons.gift, 'aqua')),
  ...each(['illustrationCreditcardSuccess', 'icon_illustrationPrepaycard'], scene(icons.creditCard, 'sky')),
  illustrationPasswordSuccess: scene(icons.lock, 'aqua'),
  prescription_submit: scene(icons.clipboard, 'aqua'),
  prescription_submit_ok: scene(icons.clipboardCheck, 'aqua'),

  // Invitations
  ...each(
    ['image_welcome_eshopper', 'illustration_welcome_eshopper', 'sg_signup_img_3_new'],
    scene(icons.shoppingBag, 'pink'),
  ),
  ...each(
    [
      'illustration_member_card',
      'welcomeMembership',
      'welcomeMembershipnew',
      'sg_signup_img_2_new',
      'sg_signup_img_4_new',
    ],
    scene(icons.idCard, 'aqua'),
  ),
  image_friend_get_friend: scene(icons.userPlus, 'pink'),
  sg_signup_img_1: scene(icons.sparkles, 'aqua'),
  shop_from_my_list: scene(icons.clipboard, 'yellow'),
  orderHistory: scene(icons.package, 'aqua'),
  delete_stpe2_header: disc(icons.userRound, strongPink),
  orderReview_icon3: label('★ ★ ★ ★ ★', '#FFF3D1', Colors.ocher),
  orderReview_icon4: scene(icons.trophy, 'yellow'),

  // Payment
  logo_alipay: mark('Alipay', '#2A6FB0'),
  logo_enets: mark('eNETS', '#3F4E8C'),
  logo_apple_pay: mark('Apple'),
  logo_google_pay: mark('G Pay'),

  // Member cards
  smacPrestigeCard: mark('SMAC', '#F4D58D', '#22263A'),

  // Backgrounds of cards and strips
  ...each(['bp_tintly_background', 'bp_tintly_try_background'], panel(343, 180, '#FFE6EE', strongPink, 16)),
  grabCouponPopupBackground: panel(343, 200, '#FFE6EE', strongPink, 16),
  grabCouponPopupCardImage: ticket(280, 96, white),
  grabCouponSeparator: {
    width: 2,
    height: 80,
    shapes: [
      ['line', { x1: 1, x2: 1, y1: 0, y2: 80, stroke: Colors.coolGrey, strokeWidth: 1.5, strokeDasharray: '3 5' }],
    ],
  },
  layerWhite: {
    width: 80,
    height: 48,
    shapes: [['path', { d: 'M24 0h40L40 48H0z', fill: white, opacity: 0.35 }]],
  },

  // Coupons and vouchers
  coupon_bg_green: ticket(343, 110, '#CDEFEA'),
  coupon_bg_grey: ticket(343, 110, Colors.veryLightGrey),
  coupon_bg_pink: ticket(343, 110, '#FFDCE7'),
  coupon_bg_purple: ticket(343, 110, '#DDD8F8'),
  coupon_pink_bg: panel(170, 285, '#FFDCE7', white, 16),
  coupon_purple_bg: panel(170, 285, '#DDD8F8', white, 16),

  // Missions and rewards
  ...each(['icon_redemption_centre_gift', 'rewards_giftbox_close'], scene(icons.gift, 'yellow')),
  rewards_giftbox_open: scene(icons.packageOpen, 'yellow'),
  icon_redemption_centre_gift_outlined: line(icons.gift),
  icon_redemption_centre_wIcon: disc(icons.sparkle, tolvarGreen),
  rewards_egg: twoTone(icons.egg, '#FFE08A'),
  rewards_claimbtn_egg: twoTone(icons.egg, '#FFE08A'),
  rewards_claimed_egg_open: twoTone(icons.party, '#FFE08A'),
  rewards_biggift_icon: disc(icons.gift, '#FFE6EE', strongPink),
  rewards_biggift_icon_clicked: disc(icons.gift, strongPink),
  rewards_coin_icon: disc(icons.coins, '#FFF3D1', Colors.ocher),
  rewards_coin_icon_clicked: disc(icons.coins, Colors.ocher),
  rewards_coupon_icon: disc(icons.ticketPercent, '#E2F3FB', purpleBlue),
  rewards_coupon_icon_clicked: disc(icons.ticketPercent, purpleBlue),
  rewards_gear_icon: disc(icons.settings, Colors.aqua, tolvarGreen),
  rewards_gear_icon_clicked: disc(icons.settings, tolvarGreen),
  rewards_lock_icon: disc(icons.lock, Colors.veryLightGrey, warmGrey),
  rewards_lock_icon_clicked: disc(icons.lock, warmGrey),

  // The loading animation
  ovoPaymentLoading: { width: 80, height: 80, shapes: [], isLoading: true },
});
