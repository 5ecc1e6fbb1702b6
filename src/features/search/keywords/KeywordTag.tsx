import { StyleSheet, View, type ViewProps } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

const { zeplinSize } = Theme;
/** Between tags. Their touch areas may reach so far without lying over a neighbour. */
const GAP = 10;

/** Tags side by side, in as many rows as they need. */
export const KeywordTags = ({ style, ...others }: ViewProps) => <View {...others} style={[styles.tags, style]} />;

interface Props {
  keyword: string;
  onPress: (keyword: string) => void;
  /** One of `TestIds`. */
  testId?: string;
}

/** A keyword that is searched for with one press. */
export const KeywordTag = ({ keyword, onPress, testId }: Props) => (
  <CustomTouchableOpacity
    {...(testId && TestIds.testID(testId))}
    aria-label={keyword}
    hitSlop={GAP}
    onPress={() => onPress(keyword)}
    style={styles.tag}
  >
    <CustomText numberOfLines={1} style={styles.text}>
      {keyword}
    </CustomText>
  </CustomTouchableOpacity>
);

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  tag: {
    maxWidth: '100%',
    height: zeplinSize(30),
    justifyContent: 'center',
    paddingHorizontal: zeplinSize(14),
    borderRadius: zeplinSize(15),
    backgroundColor: Colors.grey,
  },
  text: { fontSize: Typography.zeplin.font13, color: Colors.black },
});
