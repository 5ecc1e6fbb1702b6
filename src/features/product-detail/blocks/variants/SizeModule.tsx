import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { SizeChips } from './SizeChips';
import { VariantTitle } from './VariantTitle';

/** The way from a size that is sold out, whose footer opens no sheet, to the others. */
export const SizeModule = ({ page }: BlockProps) => (
  <Block>
    <VariantTitle titleKey="pdp_label_size" isBusy={Boolean(page.pendingVariantCode)} />
    <SizeChips page={page} />
  </Block>
);
