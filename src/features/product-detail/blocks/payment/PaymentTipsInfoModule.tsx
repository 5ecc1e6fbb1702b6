import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { PressableBlock } from '../../layout/PressableBlock';
import type { BlockProps } from '../../page/types';
import { catalogueNote } from './catalogue-note';
import { IconLine } from './IconLine';

const codes = ['PDP_InstallmentPlanPaymentTipsInfo1', 'PDP_InstallmentPlanPaymentTipsInfo2'];

/** Up to two payment methods, and a link to all tips. */
export const PaymentTipsInfoModule = ({ page }: BlockProps) => (
  <PressableBlock
    title={I18n.translate('pdp_paymentTip_label_title')}
    onPress={() => NavigationService.push('PdpPaymentTipsPage', { productCode: page.variant.code })}
  >
    {codes.map((code) => {
      const { icon, text } = catalogueNote(code, 'message');
      return icon ? <IconLine key={code} icon={{ uri: icon }} text={text} /> : null;
    })}
  </PressableBlock>
);
