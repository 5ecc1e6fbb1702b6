import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  heading: string;
  text: string;
}

/** What a step of the registration asks for, above its fields. The text may name the shopper's number. */
export const StepIntro = ({ heading, text }: Props) => (
  <View style={styles.intro}>
    <CustomText role="heading" variant="headline">
      {heading}
    </CustomText>
    <CustomText variant="body" color="textSecondary" shouldUxcamBlur>
      {text}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  intro: { gap: Spacing.smallest, paddingHorizontal: Spacing.base, paddingTop: Spacing.large },
});
