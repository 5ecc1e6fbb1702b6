import { Colors } from '../tokens/colors';
import { disc, dot, each, line, solid, strokes, twoTone } from './compose';
import * as icons from './icons';

const { white, black, strongPink, tolvarGreen, purpleBlue, warmGrey, coolGrey, errorRed, secondary } = Colors;

/** Arrows, ticks and other small icons of controls. */
export const controls = {
  // Arrows
  ...each(
    [
      'arrow_right_discover',
      'btn_slide_arrow',
      'icon_arrow_right',
      'icon_arrow_right_black',
      'icon_arrow_right_small',
      'icon_right',
      'iconArrowRight',
      'icon_liveStreaming_right',
      'icon_liveStreaming_more_right',
      'brand_landing_product_carousel_arrow_right',
      'glowscan_SimilarConcernNextImage',
      'glowscan_beautyProfil_skincare_fav_right',
      'grabCouponPopupArrowRight',
      'grabCouponJustForYouViewMore',
      'mini_arrow',
    ],
    line(icons.chevronRight),
  ),
  ...each(
    [
      'arrow_left_discover',
      'brand_landing_product_carousel_arrow_left',
      'glowscan_beautyProfil_skincare_fav_left',
      'icon_left',
    ],
    line(icons.chevronLeft),
  ),
  icon_arrow_gray: line(icons.chevronRight, warmGrey),
  ...each(['icon_arrow_right_w', 'icon_rightArrow', 'glowscan_btn_arrow_right_white'], line(icons.chevronRight, white)),
  ...each(
    ['icon_arrow_right_green', 'glowscan_btn_arrow_right_blue', 'glowscan_beautyProfil_skincare_right_blue'],
    line(icons.chevronRight, tolvarGreen),
  ),
  ...each(
    ['beautyProfile_homepage_buttonBigArrow', 'icon_big_arrow_right_black', 'landingRightArrow'],
    line(icons.arrowRight),
  ),
  // Fills its square, to balance the bag at the other end of the top bar.
  icon_arrow_back: { width: 18, height: 18, shapes: [strokes(icons.arrowLeft, 'currentColor', 24, -3, -3, 1.6)] },
  ...each(['icon_big_arrow_left_black', 'icon_return_btn'], line(icons.arrowLeft)),
  double_right_arrow: line(icons.chevronsRight),
  ...each(
    ['icon_arrow_down', 'icon_arrow_down_black', 'plp_arrow_down', 'grabCouponCouponViewMore'],
    line(icons.chevronDown),
  ),
  ...each(['icon_arrow_down_brown', 'icon_arrow_down_grey'], line(icons.chevronDown, warmGrey)),
  ...each(['icon_arrow_up', 'icon_arrow_up_black', 'plp_arrow_up', 'grabCouponCouponViewLess'], line(icons.chevronUp)),
  icon_arrow_up_grey: line(icons.chevronUp, warmGrey),
  soildDropdown: { width: 24, height: 24, shapes: [['path', { fill: 'currentColor', d: 'M5 9h14l-7 8z' }]] },
  icon_pdp_discount_arrow: line(icons.arrowDown, strongPink),
  icon_home_top: disc(icons.arrowUpToLine, white, black),
  icon_my_list: line(icons.clipboard),
  icon_price_drop: line(icons.tag, strongPink),

  // Closing, adding, taking away
  ...each(
    [
      'bank_promo_discount_cross',
      'button_bigCross_black',
      'button_close',
      'component_wishlist_expanse_cancel',
      'grabCouponPopupClose',
      'icon_close',
      'orderReview_cross',
      'otp_cross',
    ],
    line(icons.x),
  ),
  icon_close_white: line(icons.x, white),
  icon_del_text: disc(icons.x, coolGrey),
  ...each(['button_add', 'icon_plus', 'subscription_add_icon'], line(icons.plus)),
  icon_less: line(icons.minus),
  delete_address_button: line(icons.trash),

  // Chosen and not chosen
  ...each(['filter_option_selected', 'tick_purple'], line(icons.check, purpleBlue, 2.4)),
  ...each(['rewards_toast_tick', 'standard_delivery_tick', 'tick_white'], line(icons.check, white, 2.4)),
  ...each(['glowscan_expert_tips_tick', 'glowscan_beautyProfil_hueroom_tick'], line(icons.check, tolvarGreen, 2.4)),
  ...each(
    ['cart_product_select_', 'icon_check_clicked', 'icon_passwork_fill', 'radioBtn_selected', 'tolvary_tick_selected'],
    {
      width: 40,
      height: 40,
      shapes: [dot(20, 20, 20, secondary), strokes(icons.check, white, 26, 7, 7, 3)],
    },
  ),
  ...each(
    [
      'cart_product_select',
      'icon_check_normal',
      'icon_passwork_unfill',
      'radioBtn_unselected',
      'tolvary_tick_unselected',
    ],
    {
      width: 40,
      height: 40,
      shapes: [['circle', { cx: 20, cy: 20, r: 18.5, fill: white, stroke: warmGrey, strokeWidth: 2.5 }]],
    },
  ),
  ...each(
    [
      'citi_pay_success',
      'delete_ok',
      'express_to_standard_tick',
      'grabCouponSuccessIcon',
      'standard_delivery_selected',
    ],
    disc(icons.check, tolvarGreen),
  ),

  // Finding, sending, changing
  ...each(['big', 'icon_search'], line(icons.search)),
  icon_search_blue: line(icons.search, purpleBlue),
  icon_search_grey: line(icons.search, warmGrey),
  ...each(['glowscan_btn_magnifier_white', 'glowscan_beautyProfile_magnifier'], line(icons.search, white)),
  icon_enlarge_image: disc(icons.maximize, white, black),
  ...each(['glowscan_btn_share', 'icon_share', 'share'], line(icons.share)),
  icon_send: line(icons.send, purpleBlue),
  glowscan_btn_download: line(icons.download),
  ...each(['glowscan_promotionCode_copy', 'icon_member_num_copy'], line(icons.copy)),
  icon_link: line(icons.link),
  ...each(['change_Item', 'icon_change', 'icon_refresh'], line(icons.refresh)),
  ...each(['icon_filter', 'icon_store_filter'], line(icons.sliders)),
  icon_product_list_row: line(icons.rows),
  icon_catelog_index: line(icons.grid),
  icon_setting_black: line(icons.settings),
  icon_setting_lang: line(icons.globe),
  icon_view: line(icons.eye),
  icon_password_hide: line(icons.eyeOff),
  icon_password_show: line(icons.eye),

  // Camera and sound
  ...each(['icon_camera', 'icon_camera_black'], line(icons.camera)),
  icon_takeProfilePic: disc(icons.camera, purpleBlue),
  icon_switch_cam: line(icons.switchCamera),
  icon_gallery: line(icons.images),
  ...each(['btn_flashOn', 'icon_flash_select'], solid(icons.zap, Colors.sunflowerYellow)),
  ...each(['btn_flashOff', 'icon_flash_off'], line(icons.zapOff, white)),
  icon_flash: line(icons.zap, white),
  icon_speakrecord: line(icons.mic),
  ic_image: line(icons.image, warmGrey),
  ic_video: disc(icons.play, 'rgba(12, 51, 58, 0.6)'),
  ...each(['icon_barcode', 'icon_scanngo'], line(icons.scanBarcode)),
  ...each(['icon_scanGoHk', 'icon_scanGoRegional'], line(icons.scanLine)),

  // Information and warnings
  ...each(['icon_information', 'icon_notice', 'standard_delivery_notice'], line(icons.info)),
  icon_notice_yellow: line(icons.info, Colors.ocher),
  ...each(['icon_pending_warning', 'icon_error', 'mapViewWarning'], line(icons.alert, errorRed)),
  icon_announcement: line(icons.megaphone),
  icon_notifyme_normal: line(icons.bell),
  icon_notifyme_clicked: solid(icons.bellRing, purpleBlue),

  // People, places and times
  ...each(['icon_message', 'icon_comment', 'icon_chat'], line(icons.message)),
  icon_email: line(icons.mail),
  ic_phone: line(icons.phone),
  ...each(['daily_clock', 'ic_clock', 'icon_store_locator_clock', 'icon_time'], line(icons.clock)),
  iconCheckoutTimeslot: line(icons.calendarClock),
  icon_subscriptionTimetable: line(icons.calendar),
  mapPin: twoTone(icons.mapPin, '#FFC2D6', strongPink),
  glowscan_beautyProfil_beautyTipsLocation: line(icons.mapPin),
  mapViewSuggestion: disc(icons.locate, white, purpleBlue),
  icon_my_position: line(icons.locate),
  icon_directions: line(icons.navigation),
  iconStoreListView: line(icons.list),
  iconStoreMapView: line(icons.map),
  dislike: line(icons.thumbsDown),

  // Hearts and stars
  ...each(['icon_product_fav', 'icon_product_foundation_fav'], line(icons.heart)),
  social_proof_message_heart_w: line(icons.heart, white),
  ...each(['icon_product_fav_', 'social_proof_message_heart_fill'], solid(icons.heart, strongPink)),
  ...each(['iconRatingFull', 'star', 'star_update'], solid(icons.star, Colors.ratingStarYellow)),
  ...each(['iconRatingEmpty', 'star_grey_update'], solid(icons.star, '#D3DDDE')),
  social_proof_message_shopping_cart_fill: line(icons.shoppingCart, Colors.socialProofMessageBlue, 2.4),
  social_proof_message_shopping_cart_w: line(icons.shoppingCart, white),
  social_proof_message_user_w: line(icons.user, white),
  social_proof_message_vector: line(icons.trendingUp, Colors.socialProofMessageBlue),
  social_proof_message_vector_w: line(icons.trendingUp, white),
  ...each(['seekBarPoint', 'slide_button', 'icon_redemption_centre_bullet'], {
    width: 28,
    height: 28,
    shapes: [
      ['circle', { cx: 14, cy: 14, r: 13, fill: white, stroke: Colors.lineGrey }],
      ['circle', { cx: 14, cy: 14, r: 6, fill: tolvarGreen }],
    ],
  }),
  colorNotAvailable: {
    width: 24,
    height: 24,
    shapes: [['line', { x1: 4, y1: 20, x2: 20, y2: 4, stroke: black, strokeWidth: 1.75, strokeLinecap: 'round' }]],
  },
} as const;
