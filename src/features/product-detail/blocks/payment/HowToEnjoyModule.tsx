import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { CustomText } from '@/ui/text/CustomText';
import { PressableBlock } from '../../layout/PressableBlock';
import { catalogueNote } from './catalogue-note';
import { IconLine } from './IconLine';

/** Invites the shopper to the partner bank's card programme. */
export function HowToEnjoyModule() {
  const { icon, text } = catalogueNote('PDP_InstallmentPlanVopHowToEnjoyInfo', 'heading');
  return (
    <PressableBlock
      title={I18n.translate('pdp_howToEnjoy_label_title')}
      onPress={() => NavigationService.push('BankPromotionLanding', { code: '/vop/enrollment' })}
    >
      <IconLine icon={icon ? { uri: icon } : undefined} text={text} />
      <CustomText variant="caption" color="accent">
        {I18n.translate('pdp_howToEnjoy_label_knowMore')}
      </CustomText>
    </PressableBlock>
  );
}
