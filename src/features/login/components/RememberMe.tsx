import { I18n } from '@/config/language/i18n';
import { Checkbox } from '@/ui/inputs/Checkbox';

/** Without it the member is signed out at the next start. */
export const RememberMe = (props: { isChecked: boolean; onChange(isChecked: boolean): void }) => (
  <Checkbox label={I18n.translate('login_label_remember_me')} {...props} />
);
