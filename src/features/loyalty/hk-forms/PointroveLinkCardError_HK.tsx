import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { Outcome } from '@/features/registration';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { OutsideLink } from './OutsideLink';

const words = (name: string) => MessageCatalogue.getMessage(`pointrove.linkCard.errorPage.${name}`);

/** The loyalty card could not be linked: only customer service can help. */
export default function PointroveLinkCardError_HK() {
  return (
    <Screen testID="QX_LINK_CARD_ERROR" title={I18n.translate('pointrove_linkMemberCardForm_title')} back="close">
      <Outcome
        picture={PageImages.signup_error_bag()}
        heading={words('title')}
        lines={[words('subtitle'), words('wording')].filter(Boolean)}
      >
        <OutsideLink text={words('contactPhoneText')} address={words('contactPhoneLink')} />
      </Outcome>
    </Screen>
  );
}
