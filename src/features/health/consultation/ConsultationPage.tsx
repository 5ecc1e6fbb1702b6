import { I18n } from '@/config/language/i18n';
import { PartnerPage, type PartnerPageProps } from '@/features/web-page';
import { Images } from '@/ui/pictures/images';

/** A page of the consultation partner. */
export const ConsultationPage = (props: Omit<PartnerPageProps, 'empty'>) => (
  <PartnerPage
    {...props}
    allowsInlineMediaPlayback
    empty={{ picture: Images.vaz2uz_unavailable_icon(), text: I18n.translate('vaz2uz_unavailable_msg_1') }}
  />
);
