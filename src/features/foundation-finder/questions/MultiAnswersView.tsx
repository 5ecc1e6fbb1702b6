/*
 * Lays out one question with its answers as pressable round pictures. The view is controlled: the
 * selection comes in as indices, a press hands an index back, and a new choice shows only once the
 * parent renders with another selection. The role is worked out once per question, so the group
 * and its answers agree on being radio buttons or checkboxes.
 */
import { StyleSheet, View } from 'react-native';
import type { FoundationFinderAnswerOption, FoundationFinderQuestion } from '@/records/foundation-finder';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { answerPicture } from '../addresses';
import { isMultipleChoice, type Selection } from './answers';

interface AnswerProps {
  option: FoundationFinderAnswerOption;
  /**
   * Diameter of the ring in points. The pressable area is wider by Spacing.larger, which gives the
   * text below more room.
   */
  width: number;
  role: 'radio' | 'checkbox';
  selected: boolean;
  onPress: () => void;
}

/**
 * Title and description are joined into one spoken label, and a missing part is dropped together
 * with its comma.
 */
const Answer = ({ option, width, role, selected, onPress }: AnswerProps) => (
  <CustomTouchableOpacity
    {...TestIds.testID(TestIds.foundationViewAnswers)}
    role={role}
    aria-checked={selected}
    aria-label={[option.title, option.description].filter(Boolean).join(', ')}
    onPress={onPress}
    style={[styles.answer, { width: width + Spacing.larger }]}
  >
    <View style={[styles.ring, { width, height: width, borderRadius: width / 2 }, selected && styles.chosen]}>
      <AppImage source={answerPicture(option.image)} style={[styles.picture, { borderRadius: width / 2 }]} />
    </View>
    <CustomText variant="bodyStrong" style={styles.centred}>
      {option.title}
    </CustomText>
    {!!option.description && (
      <CustomText variant="caption" color="textSecondary" style={styles.centred}>
        {option.description}
      </CustomText>
    )}
  </CustomTouchableOpacity>
);

interface Props {
  question: FoundationFinderQuestion;
  selected: Selection;
  /**
   * Receives the position in answerList, not the option's id, because Selection holds positions.
   */
  onPress: (answer: number) => void;
}

/** A question, and its answers as round pictures in two or three columns. */
export function MultiAnswersView({ question, selected, onPress }: Props) {
  const { title, description, answerList } = question;
  // Up to four answers are sized for two columns, more for three; the row wraps by width. On a
  // screen 390 points wide, four answers get (390 - 140) / 2 = 125 points each, and five get 250 /
  // 3, about 83.
  const width = (Theme.deviceWidth - 140) / (answerList.length < 5 ? 2 : 3);
  const role = isMultipleChoice(question) ? 'checkbox' : 'radio';
  return (
    <View>
      <CustomText
        {...TestIds.testID(TestIds.foundationTextQuestion)}
        role="heading"
        variant="title"
        style={styles.centred}
      >
        {title}
      </CustomText>
      <CustomText variant="body" color="textSecondary" style={styles.centred}>
        {description}
      </CustomText>
      <View role={role === 'radio' ? 'radiogroup' : 'group'} aria-label={title} style={styles.answers}>
        {answerList.map((option, index) => (
          <Answer
            key={option.id}
            {...{ option, width, role }}
            selected={selected.includes(index)}
            onPress={() => onPress(index)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The ring has a transparent border before it is chosen, so a selection changes only the colour
 * and shifts nothing.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  answers: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: Spacing.small,
    marginTop: Spacing.base,
  },
  answer: { alignItems: 'center' },
  ring: { marginBottom: Spacing.smallest, padding: 3, borderWidth: 3, borderColor: 'transparent' },
  chosen: { borderColor: Palette.price },
  picture: { flex: 1 },
});
