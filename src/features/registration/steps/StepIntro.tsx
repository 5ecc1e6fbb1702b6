import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  heading: string;
  text: string;
}

/** The explanation above the fields of a registration step. The text may contain the shopper's number. */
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
