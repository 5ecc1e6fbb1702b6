/*
 * Composes the drawings of the review pages from shared icons and shapes, once when the module
 * loads. Both thumbs come from the same icon, as an outline and as a filled shape, so they match
 * in form.
 */
import thumbsUp from 'lucide/dist/esm/icons/thumbs-up.mjs';
import { disc, dot, line, scene, solid, spark } from '@/ui/pictures/compose';
import type { Drawing } from '@/ui/pictures/drawing';
import * as icons from '@/ui/pictures/page-icons';
import { Palette } from '@/ui/tokens/design-tokens';

/**
 * Used by the confetti, whose shapes are centred at heights 90 to 180 and 655 to 760 of 812, which
 * leaves the medal free.
 */
const { brand, price, highlight } = Palette;

/** It covers the medal, so its middle is empty. */
const confetti: Drawing = {
  width: 375,
  height: 812,
  shapes: [
    spark(300, 110, 18, highlight),
    spark(110, 160, 11, brand),
    spark(60, 690, 16, highlight),
    spark(270, 730, 12, price),
    dot(190, 90, 5, price),
    dot(240, 175, 4, brand),
    dot(345, 180, 5, price),
    dot(160, 665, 5, brand),
    dot(325, 655, 4, highlight),
    dot(130, 760, 4, price),
  ],
};

/** The pictures that only the review pages draw. */
export const OrderReviewIcons = {
  ic_default_profile: disc(icons.user, Palette.divider, Palette.textSecondary),
  ic_liked: line(thumbsUp),
  ic_liked_black: solid(thumbsUp),
  ic_reply: line(icons.share),
  ic_thank: scene(icons.party, 'pink'),
  ic_view: line(icons.eye),
  orderReview_bg: confetti,
};
