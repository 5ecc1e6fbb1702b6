import { Colors } from '../tokens/colors';
import { disc, each, field, label, line, page, panel, scene, ticket, twoTone } from './compose';
import * as icons from './icons';

const { white, tolvarGreen, strongPink, purpleBlue, warmGrey, deepBlue } = Colors;

/** What stands on empty, failed and finished pages, grounds of pages and cards, coupons and rewards. */
export const illustrations = {
  // Empty
  ...each(['icon_mybag_empty', 'signup_error_bag'], scene(icons.shoppingBag)),
  emptyWishlist: scene(icons.heart, 'pink'),
  emptyNotifyMe: scene(icons.bell, 'sky'),
  ...each(['noResult', 'follow_notfound'], scene(icons.searchX, 'sky')),
  video_notfound: scene(icons.video, 'sky'),
  ...each(['coupon_empty_icon', 'icon_empty_coupon_yellow', 'view_coupon'], scene(icons.ticketPercent, 'yellow')),
  icon_empty_transaction: scene(icons.receipt, 'aqua'),
  ...each(['icon_no_rewards', 'icon_redemption_centre_no_result_gift'], scene(icons.gift, 'pink')),
  ...each(['illustrationEmptyEstamp', 'icon_eStamp_illustration'], scene(icons.badgeCheck, 'pink')),
  ...each(['pdp_review_empty', 'productReview'], scene(icons.message, 'yellow')),
  vaz2uz_unavailable_icon: scene(icons.stethoscope, 'grey'),

  // Failed
  ...each(
    ['checkout_error', 'checkout_fail_top', 'icon_checkout_payment_error', 'share_fail'],
    scene(icons.alert, 'pink'),
  ),
  icon_splash_no_network: scene(icons.wifiOff, 'sky'),
  icon_splash_maintenance: scene(icons.wrench, 'yellow'),
  icon_splash_force_update: scene(icons.cloudDownload, 'aqua'),

  // Done
  ...each(['icon_shoppingCelebrate', 'share_success', 'order_review_hk_thank'], scene(icons.party, 'pink')),
  ...each(['icon_illustrationGiftcardSuccess', 'illustrationGiftcardSuccess'], scene(icons.gift, 'aqua')),
  ...each(
    ['illustrationCreditcardSuccess', 'icon_illustrationPrepaycard', 'featurePrepayCard'],
    scene(icons.creditCard, 'sky'),
  ),
  illustrationPasswordSuccess: scene(icons.lock, 'aqua'),
  leave_message_success_top: scene(icons.mail, 'aqua'),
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
  bg_add_fav_store: scene(icons.store, 'aqua'),
  shop_from_my_list: scene(icons.clipboard, 'yellow'),
  orderHistory: scene(icons.package, 'aqua'),
  interest_selection_q1: scene(icons.droplet, 'aqua'),
  interest_selection_q2: scene(icons.heart, 'pink'),
  ...each(['delete_stpe2_header'], disc(icons.userRound, strongPink)),
  orderReview_icon3: label('★ ★ ★ ★ ★', '#FFF3D1', Colors.ocher),
  orderReview_icon4: scene(icons.trophy, 'yellow'),

  // Whole pages
  ...each(
    [
      'bg_account_detail',
      'bg_joinnow_image',
      'bg_live_chat_landing',
      'bg_signup_image',
      'link_card_background',
      'vaz2uz_unavailable_background',
    ],
    page('aqua'),
  ),
  ...each(['bg_eStamp_qrCode_landing', 'grabCouponPageBackground', 'assetPageBgStoreMCoupon'], page('pink')),
  icon_redemption_centre_bg: page('sky'),
  qrcode_bg_yellow: page('yellow'),
  ...each(
    ['interest_selection_bg_left', 'interest_selection_bg_right'],
    panel(120, 240, Colors.aqua, Colors.primary, 60),
  ),

  // Grounds of cards and strips
  ...each(['bp_tintly_background', 'bp_tintly_try_background'], panel(343, 180, '#FFE6EE', strongPink, 16)),
  ...each(['hotLooks', 'hotLooksHair'], panel(343, 60, '#C23A5E', white, 14)),
  beautyProfil_banner_BP: panel(343, 140, '#E2F3FB', purpleBlue, 16),
  combinedShape: panel(375, 160, white, Colors.sunflowerYellow),
  ...each(['icon_liveStreaming_more_bg'], panel(120, 160, Colors.aqua, Colors.primary, 12)),
  ...each(
    ['grabCouponBackground', 'grabCouponBackgroundJustForYou', 'grabCouponPopupBackground'],
    panel(343, 200, '#FFE6EE', strongPink, 16),
  ),
  grabCouponPopupCardImage: ticket(280, 96, white),
  ...each(['grabCouponPopupSeparator', 'grabCouponSeparator'], {
    width: 2,
    height: 80,
    shapes: [
      ['line', { x1: 1, x2: 1, y1: 0, y2: 80, stroke: Colors.coolGrey, strokeWidth: 1.5, strokeDasharray: '3 5' }],
    ],
  }),
  grabCouponCouponBackgroundUsedSubtract: ticket(343, 100, Colors.veryLightGrey),
  staff_offer_popup_bg: panel(200, 60, deepBlue, white, 12),
  rectangle_white: panel(343, 100, white, white, 16),
  rectangle_pinkBlue: panel(343, 100, '#E2F3FB', strongPink, 16),
  ...each(['layerGrey', 'layerWhite'], {
    width: 80,
    height: 48,
    shapes: [['path', { d: 'M24 0h40L40 48H0z', fill: white, opacity: 0.35 }]],
  }),
  ...each(['assetPromotionQrCodeBgUp', 'mcoupon_qr_code_white_area'], panel(311, 300, white, white, 20)),
  ...each(
    ['assetPromotionQrCodeBgDown', 'mcoupon_qr_code_grey_area'],
    panel(311, 110, Colors.veryLightPinkSix, white, 20),
  ),

  // Coupons and vouchers
  coupon_bg_green: ticket(343, 110, '#CDEFEA'),
  ...each(['coupon_bg_grey', 'prepaid_disabled'], ticket(343, 110, Colors.veryLightGrey)),
  ...each(
    ['coupon_bg_pink', 'ewalletCouponVoucher', 'ewalletCouponVoucherPresentageCoupon'],
    ticket(343, 110, '#FFDCE7'),
  ),
  ...each(
    ['coupon_bg_purple', 'ewalletCouponVoucher2', 'ewalletCouponVoucherPresentageCoupon2'],
    ticket(343, 110, '#DDD8F8'),
  ),
  ...each(
    ['ewalletCouponVoucherButton', 'ewalletCouponVoucherPresentageCouponButton'],
    panel(90, 110, strongPink, white, 12),
  ),
  coupon_pink_bg: panel(170, 285, '#FFDCE7', white, 16),
  coupon_purple_bg: panel(170, 285, '#DDD8F8', white, 16),
  coupon_share: panel(343, 200, strongPink, white, 16),
  voucher_share: panel(343, 200, purpleBlue, white, 16),
  ...each(['voucher_img_top', 'voucher_img_bottom'], panel(343, 90, '#DDD8F8', white, 14)),
  ...each(['voucher_img_top_pink', 'voucher_img_bottom_pink'], panel(343, 90, '#FFDCE7', white, 14)),
  voucher_img_selected: {
    width: 343,
    height: 180,
    shapes: [
      ['rect', { x: 1.5, y: 1.5, width: 340, height: 177, rx: 15, fill: 'none', stroke: purpleBlue, strokeWidth: 3 }],
    ],
  },
  estamp_bg: panel(162, 86, white, strongPink, 14),
  ...each(
    [
      'member_price_rectangle_1',
      'member_price_rectangle_2',
      'member_price_rectangle_3',
      'member_price_rectangle_4',
      'member_price_qx_rectangle_1',
      'member_price_qx_rectangle_2',
      'member_price_qx_rectangle_3',
      'member_price_qx_rectangle_4',
    ],
    field(8, 20, purpleBlue),
  ),

  // Missions and rewards
  ...each(['icon_redemption_centre_gift', 'rewards_giftbox_close'], scene(icons.gift, 'yellow')),
  rewards_giftbox_open: scene(icons.packageOpen, 'yellow'),
  icon_redemption_centre_gift_outlined: line(icons.gift),
  icon_redemption_centre_wIcon: disc(icons.sparkle, tolvarGreen),
  claim_rewards_coupon_body: ticket(300, 120, '#FFDCE7'),
  claim_rewards_mask: panel(300, 360, white, Colors.aqua, 24),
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

  // The moving sign of loading
  ...each(['loading_gif', 'ovoPaymentLoading'], { width: 80, height: 80, shapes: [], isLoading: true }),
} as const;
