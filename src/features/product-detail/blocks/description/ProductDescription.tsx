import { I18n } from '@/config/language/i18n';
import { Spacing } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { DescriptionModule } from './DescriptionModule';
import { RichText } from './RichText';

/** The description, and under it the shop's note on products that are paid online and picked up. */
export const ProductDescription = ({ page: { variant, extras } }: BlockProps) => (
  <Block style={{ gap: Spacing.base }}>
    <DescriptionModule pdpData={variant} />
    {variant.ovraIsZarnel2 && !!extras.zarnel2message && (
      <RichText html={extras.zarnel2message} label={I18n.translate('pdp_label_description')} />
    )}
  </Block>
);
