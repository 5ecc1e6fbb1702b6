import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { Button } from '@/ui/buttons/Button';

export const ForgotPasswordLink = () => (
  <Button
    kind="plain"
    label={I18n.translate('login_label_forget_password')}
    onPress={() => NavigationService.navigate('ForgetPasswordPage')}
    style={styles.link}
  />
);

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', paddingHorizontal: 0 } });
