import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

/** `hint` says which credentials the member uses. */
export const SignInGreeting = ({ hint }: { hint: string }) => (
  <View style={styles.greeting}>
    <CustomText variant="headline">{I18n.translate('login_label_welcome_back')}</CustomText>
    <CustomText variant="body" color="textSecondary">
      {hint}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  greeting: { gap: Spacing.smallest, paddingTop: Spacing.smaller },
});
