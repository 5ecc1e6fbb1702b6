import { Colors } from '../tokens/colors';
import { disc, each, line, panel, scene, ticket, twoTone } from './compose';
import type { Drawing } from './drawing';
import { getters } from './getters';
import * as icons from './page-icons';

const { white, tolvarGreen, strongPink, purpleBlue } = Colors;

/** A mark on a photo: a point, and the line from there to its text. */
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
const good = '#2F7D32';
const fair = '#F2643D';
const poor = Colors.errorRed;

/** Skin analysis, beauty profile and foundation finder. */
export const BeautyImages = getters({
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

  // Skin types and care
  glowscan_skin_type_combination: disc(icons.contrast, '#E2F3FB', purpleBlue),
  glowscan_skin_type_dry: disc(icons.sun, '#FFF3D1', Colors.ocher),
  glowscan_skin_type_normal: disc(icons.smile, Colors.aqua, tolvarGreen),
  glowscan_skin_type_oily: disc(icons.droplets, '#D3F0FA', Colors.deepSeaBlue),
  glowscan_skin_type_sensitive: disc(icons.flower, '#FFE6EE', strongPink),
  glowscan_beautyProfile_Cleanse: disc(icons.soap, '#D3F0FA', Colors.deepSeaBlue),
  glowscan_beautyProfile_Toner: disc(icons.spray, '#E2F3FB', purpleBlue),
  glowscan_beautyProfile_Maks: disc(icons.scanFace, '#FFE6EE', strongPink),
  glowscan_beautyProfile_weather_rain_icon: line(icons.droplets),
  glowscan_beautyProfile_make_up_icon: line(icons.brush, white),
  glowscan_beautyProfile_glowscanLab_icon: twoTone(icons.flask),
  skincare_filter_icon_black: line(icons.droplet),
  makeup_filter_icon_black: line(icons.brush),
  glowscan_beautyProfil_lab_completed: disc(icons.check, tolvarGreen),
  glowscan_beautyProfil_hueroom_save_score: twoTone(icons.palette, '#FFC2D6'),
  glowscan_expert_tips_signature: line(icons.signature, tolvarGreen),
  glowscan_beautyProfile_ff_default: panel(120, 120, '#E8B893', white, 16),

  // Backgrounds
  glowscan_landing_header: scene(icons.scanFace, 'aqua'),
  glowscan_expert_tips_background: panel(343, 200, Colors.aqua, Colors.primary, 16),
  ...each(
    ['glowscan_beautyProfile_foundationFinderBlur', 'foundationBackground'],
    panel(343, 200, '#F9E3D3', '#C98B62', 16),
  ),
  glowscan_beautyProfile_glowscanLabBlur: panel(343, 200, '#E2F3FB', purpleBlue, 16),
  glowscan_beautyProfil_zigzag2: ticket(343, 110, '#E2F3FB', 0.7),
});
