/*
 * Provides two ways to answer a question of the quiz: a row of choices and a field for an age.
 * Neither keeps the answer itself: both draw the one they are given and report changes through
 * onAnswer, so the parent must pass the new answer back for it to show. The rules for valid
 * answers are in the quiz module.
 */
import { StyleSheet, View } from 'react-native';
import type { GlowscanQuestion } from '@/records/skin-analysis';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CustomText } from '@/ui/text/CustomText';
import { CustomTextInput } from '@/ui/text/CustomTextInput';
import { Palette, Spacing, TextStyles } from '@/ui/tokens/design-tokens';
import { type Answer, choicesOf, clampedAge, typedAge } from './quiz';

export interface AnswerProps {
  question: GlowscanQuestion;
  answer: Answer | undefined;
  onAnswer: (answer: Answer | undefined) => void;
}

/**
 * Choices are compared by value, so an answer that is a different object with the same value is
 * still marked.
 */
export const Choices = ({ question, answer, onAnswer }: AnswerProps) => (
  <View role="radiogroup" aria-label={question.subTitle} style={styles.choices}>
    {choicesOf(question).map((choice) => {
      const isChosen = choice.value === answer?.value;
      return (
        <CustomTouchableOpacity
          key={choice.value}
          role="radio"
          aria-checked={isChosen}
          onPress={() => onAnswer(choice)}
          style={[styles.choice, isChosen && styles.chosen]}
        >
          <CustomText variant="heading" color={isChosen ? 'textOnDark' : 'text'} style={styles.centred}>
            {choice.label}
          </CustomText>
        </CustomTouchableOpacity>
      );
    })}
  </View>
);

/**
 * clampedAge waits until the field loses focus, so the "3" of a "35" isn't clamped while the
 * shopper is still typing. Without an answer the value is an empty string, which keeps the input
 * controlled and lets the placeholder show.
 */
export const AgeField = ({ question, answer, onAnswer }: AnswerProps) => (
  <CustomTextInput
    aria-label={question.subTitle}
    value={answer?.value ?? ''}
    onChangeText={(text) => onAnswer(typedAge(text))}
    onBlur={() => onAnswer(clampedAge(question, answer))}
    inputMode="numeric"
    maxLength={3}
    placeholder="--"
    placeholderTextColor={Palette.border}
    returnKeyType="done"
    selectTextOnFocus
    style={styles.age}
  />
);

/**
 * flex makes the choices equally wide, and minHeight lets one with a long label grow taller.
 */
const styles = StyleSheet.create({
  choices: { flexDirection: 'row', gap: Spacing.small },
  choice: {
    flex: 1,
    minHeight: 64,
    justifyContent: 'center',
    padding: Spacing.smaller,
    borderWidth: 1.5,
    borderColor: Palette.border,
    borderRadius: Spacing.base,
  },
  chosen: { borderColor: Palette.accent, backgroundColor: Palette.accent },
  centred: { textAlign: 'center' },
  age: {
    ...TextStyles.display,
    alignSelf: 'center',
    width: 128,
    height: 64,
    borderWidth: 1.5,
    borderColor: Palette.accent,
    borderRadius: Spacing.base,
    backgroundColor: Palette.accentTint,
    color: Palette.text,
    textAlign: 'center',
  },
});
