import type { Animated } from 'react-native';
import type { GlowscanTaggingData } from '@/records/beauty-profile';

/** What the beauty profile gives each of its cards. */
export interface CardProps {
  /** Missing when it could not be loaded. */
  tagging: GlowscanTaggingData | undefined;
  /** The configuration's categories for the make-up hot picks. */
  crownCategories: string;
}

export interface SkinTonePopupProps {
  isVisible: boolean;
  /** A colour, in capitals. */
  skinTone: string | undefined;
  skinToneLevel: string;
  weatherTheme: number | undefined;
  shouldClose: () => void;
}

export interface SkinTypePopupProps {
  isVisible: boolean;
  /** In lower case. */
  skinType: string | undefined;
  shouldClose: () => void;
}

export interface SelfClickPopupProps {
  fadeAnim: Animated.Value;
}
