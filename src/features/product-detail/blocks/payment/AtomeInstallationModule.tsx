import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { Images } from '@/ui/pictures/images';
import { PressableBlock } from '../../layout/PressableBlock';
import { IconLine } from './IconLine';

export const AtomeInstallationModule = () => (
  <PressableBlock
    heading={I18n.translate('pdp_label_installmentPlan')}
    onPress={() => NavigationService.push('PdpAtomeInstallationPlanPage')}
  >
    <IconLine icon={Images.atomAppLogo()} size={45} text={I18n.translate('pdp_label_installmentPlan_body')} />
  </PressableBlock>
);
