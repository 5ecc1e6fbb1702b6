import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { isWebAddress } from '@/ui/html/links';
import { usePageTitle } from '@/ui/layout/use-page-title';
import { atomeDescription } from '../blocks/payment/catalogue-note';
import { HtmlPage } from '../blocks/payment/HtmlPage';

function openTerms(url: string) {
  if (isWebAddress(url))
    NavigationService.push('Webview', { url, title: I18n.translate('pdp_atome_pay_term_condition') });
}

/** More about the instalment service. Its links open the terms, inside the app. */
export default function PdpAtomeLearnMorePage() {
  const name = I18n.translate('pdp_installmentPlan_title');
  usePageTitle(name);
  return <HtmlPage title="" name={name} html={atomeDescription()} onLinkPress={openTerms} />;
}
