import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { type HighlightedField, highlightedParts } from '@/rules/product/highlighted-parts';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Typography } from '@/ui/tokens/design-tokens';

interface RunsProps extends HighlightedField {
  /** The parts without a match are bold. */
  inverted?: boolean;
}

/** A field of a hit with its matches in bold, for use inside a text, whose size and colour it takes. */
const HighlightRuns = ({ inverted = false, ...field }: RunsProps) =>
  highlightedParts(field).map(({ value, isHighlighted }, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the parts of one text keep their places
    <CustomText key={at} style={[styles.run, isHighlighted !== inverted && styles.bold]}>
      {value}
    </CustomText>
  ));

interface Props extends RunsProps {
  /** The target of the hit, such as a category. */
  categories?: string;
  style?: StyleProp<TextStyle>;
}

/** The same as a line of its own. */
export const HighlightText = ({ categories, style, ...field }: Props) => (
  <CustomText numberOfLines={1} style={[styles.run, style]}>
    {(categories ? I18n.translate('search_algolia_label_in_category') : '{R1}').split(/(\{R\d\})/).map((part) => {
      if (part === '{R1}') return <HighlightRuns key={part} {...field} />;
      if (part !== '{R2}') return part;
      return (
        <CustomText key={part} style={[styles.run, styles.categories]}>
          {categories}
        </CustomText>
      );
    })}
  </CustomText>
);

const styles = StyleSheet.create({
  // Nested texts would otherwise have their own size and colour.
  run: { fontSize: undefined, color: undefined },
  bold: { fontFamily: Typography.fontFamily.bold },
  categories: { color: Colors.secondary },
});
