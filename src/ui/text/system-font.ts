import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { marketFacts } from '@/config/market-facts';
import { currentStore } from '@/store/current-store';
import { Typography } from '../tokens/design-tokens';

const { bold, medium, regular } = Typography.fontFamily;

/**
 * The weight of the system's font that stands for one of the app's fonts. Few systems have a medium weight for Chinese
 * or Thai: with 500 they would show regular text. On Android 600 does so too, because React Native only looks for the
 * regular and the bold weight of a font with a name.
 */
function weightOf(fontFamily: string): TextStyle['fontWeight'] {
  if (fontFamily === medium) return Platform.OS === 'android' ? '700' : '600';
  return fontFamily === bold ? '700' : undefined;
}

/** Registered, for the sake of browsers: most texts of long lists have one. */
const registered: Partial<Record<string, TextStyle>> = StyleSheet.create({
  600: { fontWeight: '600' },
  700: { fontWeight: '700' },
});

const families: Record<string, string> = { android: 'Roboto', ios: 'System', web: 'system-ui, sans-serif' };

/** The Vietnamese letters and the currency sign that the app's font lacks. */
const vietnamese = /[ƠơƯư₫\u1EA0-\u1EF9]/;

/**
 * Thai and Chinese letters. Android has no medium weight of them, and would show the regular one beside the app's medium
 * font. Prices keep theirs, although "฿" is missing too: they stand beside other numbers.
 */
const thaiOrChinese = /[\u0E01-\u0E2E\u3400-\u9FFF]/;

/** In Vietnam prices and addresses need those letters in any language; elsewhere a single text may. */
function lacksLetters(text: unknown): boolean {
  const language = currentStore.state()?.store?.language?.toLowerCase() ?? '';
  if (marketFacts().hasVietnameseLetters || language.startsWith('vi')) return true;
  if (Platform.OS === 'android' && language.includes('zh')) return true;
  return typeof text === 'string' && vietnamese.test(text);
}

/**
 * The style changes where the system's font replaces the app's: for whole texts in Vietnamese, which would otherwise
 * mix two fonts within a word, and for Chinese and Thai characters. Each weight of the app's font is a separate family,
 * so the system's font needs the weight explicitly.
 */
export function systemFont({ fontFamily = regular, fontWeight }: TextStyle, text?: unknown): TextStyle | undefined {
  const ownWeight = weightOf(fontFamily);
  const weight = fontWeight ?? ownWeight;
  const isAppFont = fontFamily === regular || ownWeight !== undefined;
  if (isAppFont && lacksLetters(text)) return { fontFamily: families[Platform.OS], fontWeight: weight ?? '400' };
  if (Platform.OS === 'android' && fontFamily === medium && thaiOrChinese.test(String(text)))
    return { fontFamily: bold };
  return Platform.OS === 'web' && weight ? (registered[weight] ?? { fontWeight: weight }) : undefined;
}
