import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { TextStyles } from '@/ui/tokens/text-styles';

/** A text cut to a few lines, with a link to the rest if there is any. */
export function ReadMore({ text, lines }: { text: string; lines: number }) {
  const [isOpen, setOpen] = useState(false);
  const [fullHeight, setFullHeight] = useState(0);
  const isLong = fullHeight > (lines + 0.5) * (TextStyles.body.lineHeight ?? 0);
  return (
    <View>
      <CustomText variant="body" color="textSecondary" numberOfLines={isOpen ? undefined : lines}>
        {text}
      </CustomText>
      {/* An invisible copy measures the height of the whole text. */}
      <View aria-hidden style={styles.copy} onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}>
        <CustomText variant="body">{text}</CustomText>
      </View>
      {isLong && (
        <Button
          kind="plain"
          isSmall
          label={I18n.translate(isOpen ? 'beautyProfile_text_less' : 'beautyProfile_text_more')}
          onPress={() => setOpen(!isOpen)}
          style={styles.link}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  copy: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  link: { alignSelf: 'flex-start', paddingHorizontal: 0, marginBottom: -Spacing.smaller },
});
