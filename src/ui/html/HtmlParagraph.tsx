import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing, TextStyles, Typography } from '../tokens/design-tokens';
import type { TextBlock } from './html-blocks';

/** Styles of elements by their names. That of "body" is the base of all others. */
export type TagsStyles = Record<string, StyleProp<TextStyle>>;

const bold: TextStyle = { fontFamily: Typography.fontFamily.bold };
const italic: TextStyle = { fontStyle: 'italic' };
const struck: TextStyle = { textDecorationLine: 'line-through' };
const usual: TagsStyles = {
  body: TextStyles.body,
  h1: TextStyles.title,
  h2: TextStyles.title,
  h3: TextStyles.heading,
  h4: bold,
  h5: bold,
  h6: bold,
  b: bold,
  strong: bold,
  i: italic,
  em: italic,
  s: struck,
  strike: struck,
  del: struck,
  small: TextStyles.caption,
  u: { textDecorationLine: 'underline' },
  a: { color: Palette.accent, textDecorationLine: 'underline' },
};

interface Props {
  block: TextBlock;
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
  tagsStyles: TagsStyles;
  onLinkPress: (url: string) => void;
}

/** A paragraph, heading or list item of `HtmlContentView`. */
export function HtmlParagraph({ block, numberOfLines, textStyle, tagsStyles, onLinkPress }: Props) {
  const { tag, runs, marker, depth } = block;
  const lookOf = (name: string) => [usual[name], tagsStyles[name]];
  const given = StyleSheet.flatten([textStyle, tagsStyles.body, tag !== 'body' && lookOf(tag)]);
  // A custom font size gets a matching line height.
  const whole = { ...StyleSheet.flatten(given.fontSize ? undefined : usual.body), ...given };
  // Each text starts with the app's base style, so inherited styles are passed on explicitly.
  const inherited = Object.fromEntries(
    Object.entries(whole).filter(([name]) => !/^(margin|padding|border)/.test(name)),
  );

  const text = (
    <CustomText
      role={/^h\d$/.test(tag) ? 'heading' : undefined}
      numberOfLines={numberOfLines || undefined}
      style={[whole, depth > 0 && styles.item]}
    >
      {runs.map(({ text: words, tags, href }, index) => (
        <CustomText
          // biome-ignore lint/suspicious/noArrayIndexKey: runs have nothing but their order
          key={index}
          role={href ? 'link' : undefined}
          onPress={href ? () => onLinkPress(href) : undefined}
          style={[inherited, tags.filter((name) => name !== 'a' || href).map(lookOf)]}
        >
          {words}
        </CustomText>
      ))}
    </CustomText>
  );
  if (depth === 0 && !marker) return text;
  return (
    <View style={[styles.row, { marginLeft: Math.max(0, depth - 1) * Spacing.large }]}>
      <CustomText style={[whole, styles.marker]}>{marker}</CustomText>
      {text}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  marker: { minWidth: Spacing.large, paddingRight: 4 },
  item: { flex: 1 },
});
