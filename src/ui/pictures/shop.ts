import { Colors } from '../tokens/colors';
import { card, crown, disc, each, label, line, logo, mark, panel, rank, rounds, sign, solid, twoTone } from './compose';
import type { Drawing } from './drawing';
import * as icons from './icons';

const { white, black, strongPink, tolvarGreen, purpleBlue, warmGrey, deepBlue, sunflowerYellow } = Colors;
const pinkPale = '#FFC2D6';
const skyPale = '#BFE8F7';
const yellowPale = '#FFE08A';

const bagFill: Drawing = {
  width: 24,
  height: 24,
  shapes: [['path', { fill: 'currentColor', d: 'M5 7h14l1.2 12.4a2 2 0 0 1-2 2.1H5.8a2 2 0 0 1-2-2.1z' }]],
};
const bagOutline: Drawing = {
  width: 24,
  height: 24,
  shapes: [
    [
      'path',
      {
        fill: 'none',
        stroke: 'currentColor',
        strokeWidth: 1.6,
        strokeLinecap: 'round',
        strokeLinejoin: 'round',
        d: 'M5 7h14l1.2 12.4a2 2 0 0 1-2 2.1H5.8a2 2 0 0 1-2-2.1zM8.5 9.5V6a3.5 3.5 0 0 1 7 0v3.5',
      },
    ],
  ],
};

const bolt = (fill: string): Drawing => ({
  width: 22,
  height: 28,
  shapes: [['path', { fill, d: 'M14 1L3 16h8l-3 11 12-16h-8z' }]],
});

const missing: Drawing = {
  width: 100,
  height: 100,
  shapes: [
    ['rect', { width: 100, height: 100, fill: Colors.veryLightPinkSix }],
    [
      'path',
      {
        fill: Colors.lineGrey,
        d: 'M41 30h18v8l5 6a8 8 0 0 1 2 5v19a6 6 0 0 1-6 6H40a6 6 0 0 1-6-6V49a8 8 0 0 1 2-5l5-6z',
      },
    ],
    ['rect', { x: 43, y: 22, width: 14, height: 9, rx: 2.5, fill: Colors.coolGrey }],
    ['circle', { cx: 50, cy: 57, r: 7, fill: white }],
  ],
};

/** The bag, deliveries, offers, ranks, payment and the shop's own logos. */
export const shop = {
  home: line(icons.house),
  icon_tolvaryLogo: sign,
  ...each(['tolvaryToolbarLogo', 'glowscan_screenshot_header_logo_right'], logo),

  // Placeholders for missing pictures
  ...each(['icon_default_square', 'icon_default_group', 'icon_default_physical_store_product_img'], missing),

  // The bag
  ...each(['btn_cart', 'icon_shoppingbag', 'header_my_bag'], bagOutline),
  header_my_bag_content: bagFill,
  icon_express_bag: line(icons.shoppingBag),
  icon_express_home: line(icons.house),
  icon_more_actions: line(icons.ellipsis),
  icon_save_for_later: line(icons.bookmark),
  buy_again_btn: disc(icons.repeat, Colors.darkBlueGreen),
  wish_list_btn: disc(icons.heart, Colors.homePageWishListBtn),

  // Deliveries: plain, and chosen
  ...each(['icon_home_delivery', 'icon_homeDelivery_address'], line(icons.truck, warmGrey)),
  ...each(
    ['icon_home_delivery_selected', 'icon_homeDelivery_address_selected', 'icon_checkout_home_delivery'],
    twoTone(icons.truck),
  ),
  ...each(['icon_clickCollect', 'icon_cnc_store'], line(icons.store, warmGrey)),
  ...each(['icon_clickCollect_selected', 'icon_cnc_store_selected'], twoTone(icons.store)),
  icon_cvs_store: line(icons.store, warmGrey),
  icon_cvs_store_selected: twoTone(icons.store, yellowPale),
  ...each(['icon_sf_delivery', 'icon_sf_locker'], line(icons.packageOpen, warmGrey)),
  icon_sf_locker_selected: twoTone(icons.packageOpen),
  icon_crossBorder: twoTone(icons.plane),
  ...each(['icon_express', 'icon_express_mode_hk', 'icon_express_HDE_hk'], twoTone(icons.bike, yellowPale)),
  icon_express_CCE_hk: twoTone(icons.store, yellowPale),
  ...each(
    ['express_mode_tw_lightning_delivery', 'logo_Express_Delivery_tw', 'logo_standard_to_express_tw'],
    label('快速配送', deepBlue),
  ),
  ...each(['logo_standard_to_express_en', 'logo_standard_to_express_hk_en'], label('Express', deepBlue)),
  logo_standard_to_express_th_th: label('ส่งด่วน', deepBlue),

  // Stores and services
  icon_store_2: line(icons.store),
  ...each(
    ['glowscan_beautyProfil_hueroom_icon_store', 'icon_store_pic', 'grabCouponDetailStore'],
    twoTone(icons.store),
  ),
  icon_checkout_go_green: twoTone(icons.leaf),

  // Offers and prices
  ...each(['icon_promotionCode', 'icon_referralCode'], twoTone(icons.tag, pinkPale)),
  ...each(
    ['icon_ecoupon', 'icon_checkout_ecoupon', 'voucher_default_icon', 'grabCouponCouponDefault'],
    twoTone(icons.ticketPercent, pinkPale),
  ),
  ...each(['icon_freesample', 'estamp_gift'], twoTone(icons.gift, pinkPale)),
  icon_saved_staff_discount: line(icons.badgePercent, white),
  ...each(['grabCouponCouponAlert', 'grabCouponPopupAlert'], line(icons.alert, strongPink)),
  icon_fire: solid(icons.flame, '#F2643D'),
  ...each(['iconMemberPrice', 'icon_memberPriceImg_square'], {
    width: 20,
    height: 20,
    shapes: [
      ['rect', { width: 20, height: 20, rx: 6, fill: purpleBlue }],
      ['text', { x: 10, y: 15.6, fontSize: 16, fill: white }, 'M'],
    ],
  }),
  icon_qx: mark('QX', white, '#0E5FA8'),
  flash_sale_title2: bolt(sunflowerYellow),
  flash_sale_reminder_icon: bolt(strongPink),
  // The discount is written on it.
  flash_sale_promotion_tw: {
    width: 40,
    height: 25,
    shapes: [['path', { fill: '#FFF1B8', d: 'M8 0H40V25H8L0 12.5Z' }]],
  },
  assetFlashSaleKeyVisual: disc(icons.zap, sunflowerYellow, deepBlue),

  // Ranks
  plp_crown_gold: crown('gold'),
  plp_crown_silver: crown('silver'),
  plp_crown_bronze: crown('bronze'),
  ...each(['home_top10_1', 'category_purchased_top1'], rank(1)),
  ...each(['home_top10_2', 'category_purchased_top2'], rank(2)),
  ...each(['home_top10_3', 'category_purchased_top3'], rank(3)),
  category_purchased_top4: rank(4),
  category_purchased_top5: rank(5),
  category_purchased_top6: rank(6),
  category_purchased_top7: rank(7),
  category_purchased_top8: rank(8),
  category_purchased_top9: rank(9),
  category_purchased_top10: rank(10),
  category_purchased_title: label('TOP 10', strongPink),
  vip_group: crown('gold'),

  // Points, stamps and cards
  ...each(
    ['icon_pointrove', 'pointrove_icon', 'icon_pointrove_green', 'icon_pointrove_thankyoupage'],
    disc(icons.sparkle, tolvarGreen),
  ),
  icon_verify_identity: disc(icons.lock, tolvarGreen),
  ...each(['icon_point_redemption', 'redemption_point'], line(icons.coins)),
  ...each(
    ['account_estamp_icon', 'icon_estamp', 'iconEstamp', 'icon_iconEstamp'],
    twoTone(icons.badgeCheck, pinkPale, strongPink),
  ),
  icon_iconEstampRedemption: line(icons.gift),
  ...each(
    [
      'icon_membercard',
      'icon_new_membercard',
      'sg_checkout_member_info',
      'buy_loyalty_member_card',
      'buy_loyalty_member_card_new',
    ],
    twoTone(icons.idCard, skyPale),
  ),
  ...each(['icon_elite', 'icon_new_membercard_elite'], twoTone(icons.idCard, yellowPale)),
  icon_checkout_payment: twoTone(icons.creditCard, skyPale),
  icon_checkout_receipt: twoTone(icons.receipt, skyPale),
  icon_prescription: twoTone(icons.clipboard),
  icon_prescription_ok: twoTone(icons.clipboardCheck),
  icon_checkout_gift_card: twoTone(icons.gift, pinkPale),
  icon_prepay_card: twoTone(icons.creditCard, skyPale),
  ...each(['icon_member_num_qrcode', 'icon_new_member_num_qrcode', 'point_balance_card'], card('#00877D')),
  new_elite_card: card('#8A6A1F'),
  ...each(['hk_new_pointrove_card', 'hk_pointrove_card'], card(Colors.aquaBlue, tolvarGreen)),
  ...each(['hk_new_pointrove_card_vip', 'hk_pointrove_card_vip'], card('#FBF4E3', Colors.ocher)),
  hsbc_visa_platinum: card('#4A5368', white, 'Platinum'),
  card1: panel(320, 200, '#00877D'),
  card2: panel(320, 200, Colors.deepPurple),
  card3: panel(320, 200, '#B91C5C'),
  card4: panel(320, 200, deepBlue),
  card5: panel(320, 200, '#8A6A1F'),
  splash_show_qr_button: disc(icons.qrCode, white, deepBlue),

  // Payment
  ...each(['logo_visa_large', 'saved_visa', 'payment_for_scango_verified_by_visa'], mark('VISA', '#1A3F9C')),
  ...each(['logo_mastercard_large', 'saved_master', 'payment_for_scango_visa_master'], rounds('#E0322B', '#F59E1B')),
  logo_americaexpress_large: mark('AMEX', white, '#1F72B8'),
  iconCitiPay: mark('citi', '#0A4DA2'),
  atomAppLogo: mark('atome', black, '#EEFF5A'),
  iconPaymentOVOPay: mark('OVO', white, '#4C2A86'),
  smacCardIcon: mark('SMAC', white, '#1D4FA0'),
  ...each(
    [
      'bank1_logo',
      'bank2_logo',
      'icon_bill_payment_sc_bank',
      'icon_bill_payment_k_bank',
      'icon_bill_payment_bank_counter',
    ],
    twoTone(icons.landmark),
  ),
  icon_bill_payment_atm_card: twoTone(icons.banknote),
  ...each(['icon_facebook_setting', 'button_login_facebook'], face('#1877F2', white)),

  // Exercise
  icon_noexercise: twoTone(icons.armchair, '#BFE8F7'),
  icon_lightexercise: twoTone(icons.walking),
  icon_moderateexerise: twoTone(icons.bike, '#C8E6C9'),
  icon_veryactive: twoTone(icons.running, yellowPale),
  icon_extraactive: twoTone(icons.dumbbell, pinkPale),
};

function face(ground: string, letter: string): Drawing {
  return {
    width: 40,
    height: 40,
    shapes: [
      ['circle', { cx: 20, cy: 20, r: 20, fill: ground }],
      ['text', { x: 20.5, y: 31, fontSize: 30, fill: letter }, 'f'],
    ],
  };
}
