import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { faceIcon } from '../pictures';

/** Asks for face or finger once more, after the prompt on opening the page was closed. */
export const BiometricButton = ({ onPress }: { onPress(): void }) => (
  <Button kind="secondary" icon={faceIcon} label={I18n.translate('biometric_button_sign_in')} onPress={onPress} />
);
