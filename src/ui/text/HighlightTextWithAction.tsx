import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Colors } from '../tokens/design-tokens';
import { CustomText } from './CustomText';

interface Props {
  textToHighlight: string;
  /** What happens when a keyword is pressed. */
  arrKeywordWithAction?: Record<string, () => void>;
  textStyle?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
}

/** Splits a text at the keywords. Of two that begin at the same position the longer one is used. */
function chunksOf(text: string, keywords: string[]): string[] {
  const patterns = keywords
    .filter(Boolean)
    .sort((a, b) => b.length - a.length)
    .map((keyword) => keyword.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return patterns.length ? text.split(new RegExp(`(${patterns.join('|')})`)).filter(Boolean) : [text];
}

/** A paragraph in which keywords are links. */
export function HighlightTextWithAction({ textToHighlight, arrKeywordWithAction = {}, textStyle, linkStyle }: Props) {
  return (
    <CustomText style={textStyle}>
      {chunksOf(textToHighlight, Object.keys(arrKeywordWithAction)).map((chunk, index) =>
        Object.hasOwn(arrKeywordWithAction, chunk) ? (
          <CustomText
            // biome-ignore lint/suspicious/noArrayIndexKey: a keyword may stand in the text more than once
            key={index}
            role="link"
            onPress={arrKeywordWithAction[chunk]}
            style={[textStyle, styles.link, linkStyle]}
          >
            {chunk}
          </CustomText>
        ) : (
          chunk
        ),
      )}
    </CustomText>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline', color: Colors.tolvarGreen } });
