import { Colors } from '../tokens/colors';
import { disc, each, field, line, page, panel, scene, ticket, twoTone } from './compose';
import type { Drawing } from './drawing';
import * as icons from './icons';

const { white, tolvarGreen, strongPink, purpleBlue, deepBlue } = Colors;

/** A mark on a photo: a point, and the line that leads from it to its words. */
const annotation = (color: string, left: boolean, top: boolean): Drawing => {
  const [x, far] = left ? [60, 2] : [4, 62];
  const [y, end] = top ? [28, 4] : [4, 28];
  return {
    width: 64,
    height: 32,
    shapes: [
      ['path', { d: `M${x} ${y}L${32} ${end}H${far}`, stroke: color, strokeWidth: 1.5, fill: 'none' }],
      ['circle', { cx: x, cy: y, r: 3, fill: color }],
    ],
  };
};
const pointer = (color: string): Drawing => ({
  width: 16,
  height: 12,
  shapes: [['path', { fill: color, d: 'M8 12L1 1h14z' }]],
});
const good = '#2F7D32';
const fair = '#F2643D';
const poor = Colors.errorRed;

/** Skin analysis, beauty profile and foundation finder. */
export const beauty = {
  faceFrame: {
    width: 200,
    height: 260,
    shapes: [
      [
        'ellipse',
        { cx: 100, cy: 130, rx: 92, ry: 122, fill: 'none', stroke: white, strokeWidth: 3, strokeDasharray: '10 8' },
      ],
    ],
  },
  modiface_smile: twoTone(icons.smile, '#FFE08A'),

  // Points on an analysed photo
  glowscan_photo_annotation_left_bottom_green: annotation(good, true, false),
  glowscan_photo_annotation_left_bottom_orange: annotation(fair, true, false),
  glowscan_photo_annotation_left_bottom_red: annotation(poor, true, false),
  glowscan_photo_annotation_left_top_green: annotation(good, true, true),
  glowscan_photo_annotation_left_top_orange: annotation(fair, true, true),
  glowscan_photo_annotation_left_top_red: annotation(poor, true, true),
  glowscan_photo_annotation_right_bottom_green: annotation(good, false, false),
  glowscan_photo_annotation_right_bottom_orange: annotation(fair, false, false),
  glowscan_photo_annotation_right_bottom_red: annotation(poor, false, false),
  glowscan_photo_annotation_right_top_green: annotation(good, false, true),
  glowscan_photo_annotation_right_top_orange: annotation(fair, false, true),
  glowscan_photo_annotation_right_top_red: annotation(poor, false, true),
  glowscan_pointer_green: pointer(good),
  glowscan_pointer_orange: pointer(fair),
  glowscan_pointer_red: pointer(poor),

  // Skin types and care
  glowscan_skin_type_combination: disc(icons.contrast, '#E2F3FB', purpleBlue),
  glowscan_skin_type_dry: disc(icons.sun, '#FFF3D1', Colors.ocher),
  glowscan_skin_type_normal: disc(icons.smile, Colors.aqua, tolvarGreen),
  glowscan_skin_type_oily: disc(icons.droplets, '#D3F0FA', Colors.deepSeaBlue),
  glowscan_skin_type_sensitive: disc(icons.flower, '#FFE6EE', strongPink),
  ...each(['glowscan_beautyProfil_step1', 'glowscan_beautyProfile_Cleanse'], scene(icons.soap, 'aqua')),
  ...each(['glowscan_beautyProfil_step2', 'glowscan_beautyProfile_Toner'], scene(icons.spray, 'sky')),
  ...each(['glowscan_beautyProfil_step3', 'glowscan_beautyProfile_Maks'], scene(icons.scanFace, 'pink')),
  glowscan_beautyProfil_step4: scene(icons.droplet, 'yellow'),
  glowscan_beautyProfil_step5: scene(icons.sun, 'yellow'),
  glowscan_beautyProfil_step6: scene(icons.sparkles, 'pink'),
  glowscan_suggestOneIcon: disc(icons.droplet, tolvarGreen),
  glowscan_suggestTwoIcon: disc(icons.sun, Colors.ocher),
  glowscan_suggestThreeIcon: disc(icons.moon, purpleBlue),
  glowscan_tips_icon: twoTone(icons.lightbulb, '#FFE08A'),
  glowscan_beautyProfile_weather_rain_icon: line(icons.droplets),
  glowscan_beautyProfile_make_up_icon: line(icons.brush, white),
  glowscan_beautyProfile_icon_redemption: twoTone(icons.gift, '#FFC2D6'),
  glowscan_beautyProfile_glowscanLab_icon: twoTone(icons.flask),
  ...each(['glowscan_beautyProfil_SkincareRoutineProduct'], line(icons.soap, white)),
  glowscan_beautyProfil_SkincareRoutineProductBlack: line(icons.soap),
  skincare_filter_icon_black: line(icons.droplet),
  skincare_filter_icon_white: line(icons.droplet, white),
  makeup_filter_icon_black: line(icons.brush),
  makeup_filter_icon_white: line(icons.brush, white),
  ...each(
    ['glowscan_beautyProfil_foundation_completed', 'glowscan_beautyProfil_lab_completed'],
    disc(icons.check, tolvarGreen),
  ),
  glowscan_beautyProfil_hueroom_save_score: twoTone(icons.palette, '#FFC2D6'),
  glowscan_expert_tips_signature: line(icons.signature, tolvarGreen),
  ...each(
    ['glowscan_beautyProfile_foundation_texture', 'glowscan_beautyProfile_ff_default'],
    panel(120, 120, '#E8B893', white, 16),
  ),

  // Grounds
  ...each(['glowscan_landing_background', 'glowscan_landing_background2'], page('aqua')),
  glowscan_landing_header: scene(icons.scanFace, 'aqua'),
  ...each(
    [
      'glowscan_beautyProfil_advice_background',
      'glowscan_expert_tips_background',
      'glowscan_routine_advice_background',
      'glowscan_routine_day_background',
      'glowscan_beautyProfile_magnifier_background',
    ],
    panel(343, 200, Colors.aqua, Colors.primary, 16),
  ),
  ...each(
    ['glowscan_routine_night_background', 'glowscan_routine_night_background_withoutshadow'],
    panel(343, 200, deepBlue, purpleBlue, 16),
  ),
  ...each(
    ['glowscan_beautyProfil_hueroom_fourweather_bg', 'glowscan_beautyProfil_hueroom_showallbg', 'saveResultBackground'],
    panel(343, 200, '#FFF3D1', strongPink, 16),
  ),
  ...each(
    ['glowscan_beautyProfile_foundationFinderBlur', 'foundationBackground'],
    panel(343, 200, '#F9E3D3', '#C98B62', 16),
  ),
  glowscan_beautyProfile_glowscanLabBlur: panel(343, 200, '#E2F3FB', purpleBlue, 16),
  ...each(
    ['glowscan_beautyProfil_routine_bg_left', 'glowscan_beautyProfil_routine_bg_right'],
    panel(77, 184, Colors.aqua, Colors.primary, 38),
  ),
  ...each(['glowscan_beautyProfil_zigzag2'], ticket(343, 110, '#E2F3FB', 0.7)),
  beautyProfil_click_self_popup: {
    width: 210,
    height: 90,
    shapes: [
      [
        'path',
        {
          fill: white,
          stroke: Colors.lineGrey,
          d: 'M14 1h182a13 13 0 0 1 13 13v46a13 13 0 0 1-13 13H118l-13 15-13-15H14A13 13 0 0 1 1 60V14A13 13 0 0 1 14 1z',
        },
      ],
    ],
  },
  glowscan_bg_polygon: {
    width: 160,
    height: 160,
    shapes: [
      ['polygon', { points: '80,4 156,60 127,150 33,150 4,60', fill: 'rgba(53, 204, 192, 0.16)', stroke: tolvarGreen }],
    ],
  },
  glowscan_bgLine: field(343, 1, Colors.lineGrey),
  glowscan_btn_group_shadow: field(343, 56, white, 28),
} as const;
