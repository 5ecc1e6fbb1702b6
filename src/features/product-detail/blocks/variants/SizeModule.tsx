import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { SizeChips } from './SizeChips';
import { VariantTitle } from './VariantTitle';

/** The sizes, also for a sold-out one, whose footer opens no sheet. */
export const SizeModule = ({ page }: BlockProps) => (
  <Block>
    <VariantTitle titleKey="pdp_label_size" isBusy={Boolean(page.pendingVariantCode)} />
    <SizeChips page={page} />
  </Block>
);
