import { I18n } from '@/config/language/i18n';
import { ShareHelper } from '@/flows/share-helper';
import type { IconButtonProps } from '@/ui/buttons/IconButton';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';

/** The button that passes a text to the system's share sheet. */
export const shareAction = (message: string): IconButtonProps => ({
  icon: Images.icon_share(),
  label: I18n.translate('pdp_button_share'),
  testId: TestIds.buttonShare,
  onPress: () => ShareHelper.openShare(message),
});
