import { I18n } from '@/config/language/i18n';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { RichText } from '../description/RichText';

/** The partner bank's instalment plan, in the words of the content system. */
export const BankInstalments = ({ page }: BlockProps) => (
  <Block>
    <RichText html={page.extras.vopBanner ?? ''} label={I18n.translate('pdp_label_installmentPlan')} />
  </Block>
);
