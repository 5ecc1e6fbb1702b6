import { I18n } from '@/config/language/i18n';
import { getMShareDomain } from '@/config/share-links';
import { ShareHelper } from '@/flows/share-helper';
import { Images } from '@/ui/pictures/images';

/** The bar's share button. It shares a link to the service, never a result. */
export const shareAction = (type: 'SKIN_ANALYZER' | 'BEAUTY_PROFILE') => ({
  icon: Images.glowscan_btn_share(),
  label: I18n.translate('pdp_button_share'),
  onPress: () => ShareHelper.openShare(`${getMShareDomain('')}/app/share?type=${type}`),
});
