/*
 * Limits related keywords to two rows until the shopper asks for the rest. The first render is an
 * invisible one: every tag is laid out, its box is collected, and the number that fits is worked
 * out from the real sizes. That number replaces the measuring view with the visible tags. Both
 * passes must use the same tag and gap styles, or the count would not match what is shown.
 */
import { useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Typography } from '@/ui/tokens/design-tokens';
import { type TagBox, tagsThatFit } from './tags-that-fit';

/**
 * Tags are 30 high, so rows start at 0, 40 and 80: two rows end at 70, and a third would start
 * just where the height limit ends.
 */
const GAP = 10;
/** Two rows. */
const HEIGHT = 80;

interface Props {
  relatedKeywordsData?: string[];
  relatedKeywordsSearch: (keyword: string) => void;
}

interface TagProps {
  text: string;
  isMore?: boolean;
  onPress?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

const Tag = ({ text, isMore, ...others }: TagProps) => (
  <CustomTouchableOpacity {...others} aria-label={text} hitSlop={15} style={[styles.tag, isMore && styles.more]}>
    <CustomText numberOfLines={1} style={[styles.text, isMore && styles.moreText]}>
      {text}
    </CustomText>
  </CustomTouchableOpacity>
);

/** Lays all tags out invisibly, once, and reports how many fit. */
function Measure({
  keywords,
  more,
  onMeasured,
}: {
  keywords: string[];
  more: string;
  onMeasured: (n: number) => void;
}) {
  // Kept in a ref because a new box must not cause a render; only the final count does.
  const { current: boxes } = useRef(new Map<string, TagBox>());
  // Makes a layout handler that files the box under a name. Tags are named by position, as the
  // same keyword may come twice.
  const keep = (name: string) => (event: LayoutChangeEvent) => {
    boxes.set(name, event.nativeEvent.layout);
    const [block, last] = [boxes.get('block'), boxes.get('more')];
    const tags = keywords.flatMap((_, at) => boxes.get(`tag ${at}`) ?? []);
    // Layout events come one by one, so each handler checks whether the set is complete; only then
    // is there a result to report.
    if (!block || !last || tags.length < keywords.length) return;
    onMeasured(tagsThatFit(tags, last.width, GAP, { width: block.width, height: HEIGHT }));
  };
  // The "more" tag is positioned absolutely: its width is needed, but in the row it would push the
  // keywords out of place.
  return (
    <View aria-hidden pointerEvents="none" onLayout={keep('block')} style={[styles.tags, styles.unseen]}>
      {keywords.map((keyword, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a keyword may come twice
        <Tag key={at} text={keyword} onLayout={keep(`tag ${at}`)} />
      ))}
      <View style={styles.apart}>
        <Tag text={more} onLayout={keep('more')} />
      </View>
    </View>
  );
}

function Tags({ keywords, onPress }: { keywords: string[]; onPress: (keyword: string) => void }) {
  // Undefined means not yet measured. Afterwards it is the number of tags on show; pressing "more"
  // raises it to the full length, which also removes that tag.
  const [shown, setShown] = useState<number>();
  const more = I18n.translate('show_more_view_show_more');
  if (shown === undefined) return <Measure keywords={keywords} more={more} onMeasured={setShown} />;
  return (
    <View style={styles.tags}>
      {keywords.slice(0, shown).map((keyword, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a keyword may come twice
        <Tag key={at} text={keyword} onPress={() => onPress(keyword)} />
      ))}
      {shown < keywords.length && <Tag text={more} isMore onPress={() => setShown(keywords.length)} />}
    </View>
  );
}

/** Related keywords in two rows; the last tag shows the rest. */
export function ShowMoreView({ relatedKeywordsData = [], relatedKeywordsSearch }: Props) {
  // Blanks go first, so that they are neither measured nor counted. The joined texts then serve as
  // the key: a new array with the same words keeps an opened list open.
  const keywords = relatedKeywordsData.filter(Boolean);
  if (keywords.length === 0) return null;
  // Other keywords are measured again.
  return <Tags key={keywords.join('\n')} keywords={keywords} onPress={relatedKeywordsSearch} />;
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  unseen: { maxHeight: HEIGHT, overflow: 'hidden', opacity: 0 },
  apart: { position: 'absolute' },
  tag: {
    maxWidth: '100%',
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 15,
    backgroundColor: '#f2f2f2',
  },
  text: { fontSize: Typography.zeplin.font13, textAlign: 'center', color: Colors.brownishGrey },
  more: { backgroundColor: Colors.secondary },
  moreText: { color: Colors.white },
});
