import { I18n } from '@/config/language/i18n';
import type { CmsComponent } from '@/records/cms';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { ask } from '@/store/ask';
import { useLoad } from '@/ui/states/page-load';
import { HtmlPage } from '../blocks/payment/HtmlPage';
import { contentsOf } from '../page/content-page';

const COMPONENT = 'AtomePDPDescriptionComponent';

async function loadPlan() {
  const answer = await ask<{ component?: CmsComponent[] } | undefined>((done, failed) =>
    AppDecorateActions.getCmsComponents('DEFAULT', COMPONENT, done, failed),
  );
  return contentsOf(answer?.component, COMPONENT).at(-1);
}

/** How paying by instalments works. */
export default function PdpAtomeInstallationPlanPage() {
  const load = useLoad(loadPlan);
  return <HtmlPage title={I18n.translate('pdp_installmentPlan_title')} load={load} html={load.data} />;
}
