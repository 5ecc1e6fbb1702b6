import { AppConfigHelper } from '@/config/app-config-helper';
import { I18n } from '@/config/language/i18n';
import { HtmlFrame } from '@/ui/html/HtmlFrame';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonList } from '@/ui/states/Skeleton';
import { componentsOf, contentsOf, loadProductContent } from '../../page/content-page';
import { frameStyle } from '../description/frame-style';
import { fillTemplate } from './offer-texts';

/** How a subscription works, for the information sheet. */
export function SubscriptionExample({ productCode }: { productCode: string }) {
  const load = useLoad(() => loadProductContent(productCode), productCode);
  if (load.status === 'loading') return <SkeletonList count={3} />;
  if (load.status === 'failed') return <LoadFailed isFault={load.isFault} onRetry={load.reload} />;
  const example = contentsOf(componentsOf(load.data), 'SubscriptionExamplePopUpContentComponent').join('');
  return (
    <HtmlFrame
      html={fillTemplate(AppConfigHelper.getSubscriptionTemplate(), example)}
      aria-label={I18n.translate('pdp_label_subscription_description')}
      customStyle={frameStyle()}
    />
  );
}
