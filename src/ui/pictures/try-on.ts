import { Colors } from '../tokens/colors';
import { portrait } from './beauty';
import { disc, each, line, panel, scene, swatch } from './compose';
import type { Drawing } from './drawing';
import * as icons from './icons';

const { white, warmGrey, purpleBlue, lineGrey } = Colors;

/** A face with the place marked where the make-up goes; in grey where it cannot be chosen. */
const onFace = (mark: string, color: string, ink: string = Colors.black): Drawing => ({
  width: 40,
  height: 40,
  shapes: [
    ['ellipse', { cx: 20, cy: 20, rx: 14, ry: 17.5, fill: white, stroke: ink, strokeWidth: 1.4 }],
    [
      'path',
      {
        d: 'M12.5 17q2.5-2 5 0M22.5 17q2.5-2 5 0M17 28.5q3 1.8 6 0',
        stroke: ink,
        strokeWidth: 1.4,
        strokeLinecap: 'round',
        fill: 'none',
      },
    ],
    ['path', { d: mark, stroke: color, strokeWidth: 2.6, strokeLinecap: 'round', fill: 'none' }],
  ],
});

const rose = '#E0608A';
const marks = {
  blush: ['M11 23.5h3M26 23.5h3', rose],
  contour_blush: ['M10.5 24l3.5-2M26 22l3.5 2', rose],
  contour_contour: ['M8.5 25q2 5 6 8M31.5 25q-2 5-6 8', '#A8714E'],
  contour_highlight: ['M20 9.500v4M20 21v3', '#F2C14E'],
  brow: ['M12 13.500q3-2 6 0M22 13.500q3-2 6 0', '#6B4A3A'],
  eyeliner: ['M12 15.500q3-2.5 6 0M22 15.500q3-2.5 6 0', Colors.black],
  eyeliner_cateye: ['M18 16q-3-2.5-7.5-2.500M22 16q3-2.5 7.5-2.5', Colors.black],
  eyeliner_natural: ['M13 15.500q2.5-1.5 5 0M22 15.500q2.5-1.5 5 0', '#6B4A3A'],
  eyeliner_puppy: ['M18 15q-3-1-7 3M22 15q3-1 7 3', Colors.black],
  eyeliner_smokey: ['M12 15h6M22 15h6', '#59566E'],
  eyeliner_winged: ['M18 15.500q-4-1.5-8-4M22 15.500q4-1.5 8-4', Colors.black],
  eyeshadow: ['M12.5 14.500h5M22.5 14.500h5', '#9B6BD3'],
  eyeshadow_brow_highlight: ['M12.5 12h5M22.5 12h5', '#F2C14E'],
  eyeshadow_crease: ['M12 13.500q3-2 6 0M22 13.500q3-2 6 0', '#9B6BD3'],
  eyeshadow_default: ['M13 14.500h4M23 14.500h4', '#9B6BD3'],
  eyeshadow_full_lid: ['M12 14.500q3-3 6 0M22 14.500q3-3 6 0', '#9B6BD3'],
  eyeshadow_inner: ['M17 15.500h.5M22.5 15.500h.5', '#9B6BD3'],
  eyeshadow_outer: ['M12 15.500h.5M27.5 15.500h.5', '#9B6BD3'],
  foundation: ['M15 22h10M15 25h10', '#E8B893'],
  lipliner: ['M16.5 28q3.5-2.5 7 0q-3.5 3.5-7 0', rose],
  lipstick: ['M17 28.500q3 1.8 6 0', '#C9184A'],
  mascara: ['M13 14.500l-1-2M16 14v-2M24 14v-2M27 14.500l1-2', Colors.black],
} as const satisfies Record<string, readonly [string, string]>;
type Mark = keyof typeof marks;

const looks = Object.fromEntries(
  Object.entries(marks).flatMap(([name, [mark, color]]) => [
    [`ic_${name}`, onFace(mark, color)],
    [`ic_${name}_disabled`, onFace(mark, Colors.coolGrey, Colors.coolGrey)],
  ]),
) as Record<`ic_${Mark}` | `ic_${Mark}_disabled`, Drawing>;

/** How a product shines. */
const finish = (shine: number, ground: string): Drawing => ({
  width: 24,
  height: 24,
  shapes: [
    ['circle', { cx: 12, cy: 12, r: 11, fill: ground }],
    ['ellipse', { cx: 9, cy: 8, rx: 4.5, ry: 2.8, fill: white, opacity: shine }],
  ],
});

const { blush, eyeliner, eyeshadow } = marks;

/** Try-on of make-up. */
export const tryOn = {
  ...looks,
  ic_blush_placeholder: onFace(...blush),
  ic_blush_placeholder_disabled: looks.ic_blush_disabled,
  ic_eyeliner_placeholder: onFace(...eyeliner),
  ic_eyeliner_placeholder_disabled: looks.ic_eyeliner_disabled,
  ic_eyeshadow_placeholder: onFace(...eyeshadow),
  ic_eyeshadow_placeholder_disabled: looks.ic_eyeshadow_disabled,
  ic_eyeshadow_defaul_disabled: looks.ic_eyeshadow_default_disabled,

  ic_color_group_beige: swatch('#E3C9A8'),
  ic_color_group_berry: swatch('#8E2450'),
  ic_color_group_black: swatch('#26232E'),
  ic_color_group_blue: swatch('#3F6FD1'),
  ic_color_group_bold: swatch('#D1123F'),
  ic_color_group_brown: swatch('#7B4B32'),
  ic_color_group_cool: swatch('#B58AB8'),
  ic_color_group_coral: swatch('#FF7F66'),
  ic_color_group_green: swatch('#4E9A63'),
  ic_color_group_neutral: swatch('#BFA08C'),
  ic_color_group_nude: swatch('#DDAA8E'),
  ic_color_group_orange: swatch('#F58634'),
  ic_color_group_others: swatch('#C7C5D6'),
  ic_color_group_peach: swatch('#FFB391'),
  ic_color_group_pink: swatch('#F27FA5'),
  ic_color_group_purple: swatch('#8558C4'),
  ic_color_group_red: swatch('#C8242F'),
  ic_color_group_silver: swatch('#C3C7D1'),
  ic_color_group_warm: swatch('#D88B4A'),
  ic_color_group_white: swatch('#FFFFFF'),

  ic_filter_glitter: finish(1, '#C9A227'),
  ic_filter_glossy: finish(0.9, '#D64572'),
  ic_filter_high_shine: finish(1, '#D64572'),
  ic_filter_illuminating: finish(0.8, '#F3C7A6'),
  ic_filter_luminous: finish(0.7, '#F3C7A6'),
  ic_filter_matte: finish(0, '#B63A60'),
  ic_filter_metallic: finish(0.9, '#8F94A5'),
  ic_filter_natural: finish(0.25, '#E0A98A'),
  ic_filter_pearl: finish(0.9, '#D9C6DE'),
  ic_filter_satin: finish(0.45, '#C75479'),
  ic_filter_sheer: finish(0.5, '#F0B5C5'),
  ic_filter_shimmer: finish(0.85, '#E0B65C'),

  ic_arrow_down: line(icons.chevronDown, white),
  ic_arrow_down_black: line(icons.chevronDown),
  ic_arrow_up: line(icons.chevronUp, white),
  ic_add_circle_outline: line(icons.circlePlus),
  ic_remove_20dp: line(icons.trash),
  ...each(['ic_remove_circle', 'ic_remove_circle_outline'], line(icons.circleMinus)),
  ic_album: line(icons.images),
  ...each(['ic_album_white', 'ic_snaplook_album'], line(icons.images, white)),
  ...each(['ic_camera_black', 'ic_camera_black_20dp'], line(icons.camera)),
  ic_camera_white: line(icons.camera, white),
  ic_camera_flash_on: line(icons.zap, white),
  modiface_flash_off: line(icons.zapOff, white),
  modiface_delete_photo_icon: disc(icons.x, 'rgba(12, 51, 58, 0.6)'),
  ic_confirm_tick: line(icons.check, white, 2.4),
  ic_save_20dp: line(icons.download),
  ic_share: line(icons.share),
  ic_hotlooks: disc(icons.sparkles, Colors.strongPink),
  ic_image_banner: panel(343, 120, '#FFE6EE', Colors.strongPink, 16),
  ic_image_color: scene(icons.palette, 'pink'),
  ic_image_hair: portrait('#B4532A', '#FFF3D1'),
  ic_image_product: scene(icons.brush, 'sky'),
  ic_image_snap: scene(icons.camera, 'aqua'),
  model: portrait(),
  ic_no_color: line(icons.ban),
  ic_no_color_unselect: line(icons.ban, warmGrey),
  ic_radio: {
    width: 24,
    height: 24,
    shapes: [['circle', { cx: 12, cy: 12, r: 10, fill: white, stroke: warmGrey, strokeWidth: 1.5 }]],
  },
  ic_radio_selected: {
    width: 24,
    height: 24,
    shapes: [
      ['circle', { cx: 12, cy: 12, r: 10, fill: white, stroke: purpleBlue, strokeWidth: 1.5 }],
      ['circle', { cx: 12, cy: 12, r: 5.5, fill: purpleBlue }],
    ],
  },
  ic_colorpick_combined_shape: {
    width: 40,
    height: 48,
    shapes: [['path', { fill: white, stroke: lineGrey, d: 'M20 47L8 33a18 18 0 1 1 24 0z' }]],
  },
  ic_snaplook_oval: {
    width: 200,
    height: 260,
    shapes: [
      [
        'ellipse',
        { cx: 100, cy: 130, rx: 92, ry: 122, fill: 'none', stroke: white, strokeWidth: 3, strokeDasharray: '10 8' },
      ],
    ],
  },
  ic_take_photo: {
    width: 72,
    height: 72,
    shapes: [
      ['circle', { cx: 36, cy: 36, r: 33, fill: 'none', stroke: white, strokeWidth: 4 }],
      ['circle', { cx: 36, cy: 36, r: 26, fill: white }],
    ],
  },
  ic_take_video: {
    width: 72,
    height: 72,
    shapes: [
      ['circle', { cx: 36, cy: 36, r: 33, fill: 'none', stroke: white, strokeWidth: 4 }],
      ['circle', { cx: 36, cy: 36, r: 26, fill: Colors.red }],
    ],
  },
  ic_video: line(icons.video, white),
  ic_video_stop: disc(icons.square, Colors.red),
};
