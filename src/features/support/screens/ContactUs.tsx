import { useEffect } from 'react';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { asList } from '@/basics/as-list';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { StaticContentLookup } from '@/config/language/static-content-lookup';
import { openLiveChat } from '@/flows/open-live-chat';
import { usePosition } from '@/flows/use-position';
import { NavigationService } from '@/navigation/navigation-service';
import { ask } from '@/store/ask';
import { StaticContentActions } from '@/store/static-content/actions';
import { Screen } from '@/ui/layout/Screen';
import { Images } from '@/ui/pictures/images';
import { EmptyState } from '@/ui/states/EmptyState';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useLoad } from '@/ui/states/page-load';
import { ContactMap } from '../contact/ContactMap';
import { pointsOf } from '../contact/contact-points';
import { SupportImages } from '../pictures';

/** From this visit's answer: the slice may still contain the list of another market. */
const loadPoints = async () => pointsOf(asList((await ask(StaticContentActions.getContactUsList))?.data));

const askQuestion = () =>
  NavigationService.navigate('my_account_contactus_askusaquestion', { formId: BuConfigFlags.getContactUsFormId() });

/** The chain's contact channels. A market may have a web page instead. */
export default function ContactUs() {
  const load = useLoad(loadPoints);
  const title = I18n.translate('contact_us_title');
  const url = BuConfigFlags.isContactUsOnWeb() && StaticContentLookup.find('ContactUSWebViewPath');
  // The web page has no use for the position.
  const shopper = usePosition('gps_setup_tips', !url);

  useEffect(() => {
    if (!url) return;
    const iconName = I18n.translate('myAccount_control_button_contactUs');
    FaEventLog.sendFAEventLog(FaEventName.MY_ACCOUNT_OTHERS_FUNCTION, { iconName });
    NavigationService.replace('Webview', { url, title });
  }, [url, title]);

  // Not the frame's own states for these: a question can be asked without the list.
  function renderPoints() {
    if (load.status === 'failed') return <LoadFailed hasPicture isFault={load.isFault} onRetry={load.reload} />;
    if (load.data?.length) return <ContactMap points={load.data} shopper={shopper} />;
    return <EmptyState picture={SupportImages.contact} text={I18n.translate('contact_us_text_noPoints')} />;
  }

  const chat = { icon: Images.icon_chat(), label: I18n.translate('myAccount_control_button_liveChat') };
  return (
    <Screen
      title={title}
      actions={BuConfigFlags.isEnableZendesk() ? [{ ...chat, onPress: () => openLiveChat(chat.label) }] : []}
      load={load.status === 'loading' ? load : undefined}
      scrolls={false}
      button={{ label: I18n.translate('contact_us_question_button'), onPress: askQuestion }}
    >
      {!url && renderPoints()}
    </Screen>
  );
}
