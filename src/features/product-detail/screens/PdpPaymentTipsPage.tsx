import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import type { CmsPage } from '@/records/cms';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { ask } from '@/store/ask';
import { useLoad } from '@/ui/states/page-load';
import { HtmlPage } from '../blocks/payment/HtmlPage';
import { componentsOf, contentsOf } from '../page/content-page';

async function loadTips(code: string | undefined) {
  const page = await ask<CmsPage | undefined>((done, failed) =>
    AppDecorateActions.getCmsPages({ fields: 'DEFAULT', pageType: 'ProductPage', code }, done, failed),
  );
  return contentsOf(componentsOf(page), 'PaymentMethodDataComponent').at(-1);
}

/** How a product can be paid and delivered. */
export default function PdpPaymentTipsPage({ route }: ScreenProps<'PdpPaymentTipsPage'>) {
  const code = route.params?.productCode;
  const load = useLoad(() => loadTips(code), code);
  return <HtmlPage title={I18n.translate('payment_and_delivery_method_tips')} load={load} html={load.data} />;
}
