import { Platform } from 'react-native';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { HtmlFrame } from '@/ui/html/HtmlFrame';
import { frameStyle } from './frame-style';

interface Props {
  html: string;
  /** The frame's name for screen readers. */
  label: string;
  /** A short text, for which phones need no web view. */
  isShort?: boolean;
  numberOfLines?: number;
  isRedemptionCentre?: boolean;
}

/** A text of the shop's editors. Tables need a frame everywhere: native text cannot lay them out. */
export function RichText({ html, label, isShort, numberOfLines, isRedemptionCentre }: Props) {
  if ((Platform.OS === 'ios' && !isShort) || /<table\b/i.test(html)) {
    return <HtmlFrame html={html} aria-label={label} customStyle={frameStyle(numberOfLines, isRedemptionCentre)} />;
  }
  return <HtmlContentView source={html} numberOfLines={numberOfLines} isRedemptionCentre={isRedemptionCentre} />;
}
