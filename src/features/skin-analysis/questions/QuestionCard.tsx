import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { Button } from '@/ui/buttons/Button';
import { useScrollIntoView } from '@/ui/layout/PageScroll';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { RunImages } from '../stage/pictures';
import { AgeField, type AnswerProps, Choices } from './AnswerControls';
import { SkinTypeScale } from './SkinTypeScale';

const controls: Partial<Record<string, typeof Choices>> = { AGE: AgeField, SKIN_TYPE: SkinTypeScale };

/** The open card. */
export function QuestionCard({ index, onTips, ...props }: AnswerProps & { index: number; onTips: () => void }) {
  const { type, title, subTitle, description, questionTips } = props.question;
  const Control = controls[type] ?? Choices;
  const icon = MessageCatalogue.getMessage(`Q${index + 1}`);
  const card = useRef<View>(null);
  const reveal = useScrollIntoView();
  // On a small phone the docked button, which comes with the last card, would cover its answers.
  useEffect(() => reveal(card.current), [reveal]);
  return (
    <View ref={card} style={styles.card}>
      <View style={styles.words}>
        {!!icon && <AppImage source={{ uri: icon }} style={styles.icon} />}
        <CustomText variant="captionStrong" color="accent">
          {title}
        </CustomText>
        <CustomText role="heading" variant="headline" style={styles.centred}>
          {subTitle}
        </CustomText>
        <CustomText variant="body" color="textSecondary" style={styles.centred}>
          {description}
        </CustomText>
      </View>
      <Control {...props} />
      {!!questionTips && <Button kind="plain" isSmall icon={RunImages.tips} label={questionTips} onPress={onTips} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    zIndex: 100,
    minHeight: 350,
    justifyContent: 'center',
    gap: Spacing.base,
    padding: Spacing.large,
    borderRadius: Spacing.larger,
    backgroundColor: Palette.surface,
    boxShadow: '0 6px 24px rgba(12, 51, 58, 0.16)',
  },
  words: { alignItems: 'center', gap: Spacing.smallest },
  icon: { width: 64, height: 64, marginBottom: Spacing.smallest },
  centred: { textAlign: 'center' },
});
