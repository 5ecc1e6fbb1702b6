import { I18n } from '@/config/language/i18n';
import { getTotalItem } from '@/rules/bag/totals';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { TabsStrip } from '@/ui/layout/TabsStrip';
import { TestIds } from '@/ui/test-ids';

/** The standard and the express bag, each with its count. */
export function BagTabs({ isExpress, onChoose }: { isExpress: boolean; onChoose: (isExpress: boolean) => void }) {
  const standard = useAppSelector((state) => getTotalItem(CartSelectors.getStandardCartResponse(state)));
  const express = useAppSelector((state) => getTotalItem(CartSelectors.getExpressCartResponse(state)));
  return (
    <TabsStrip
      testID={TestIds.btnCartTab}
      titles={[
        `${I18n.translate('mybag_label_standard')}(${standard})`,
        `${I18n.translate('mybag_label_express')}(${express})`,
      ]}
      selected={isExpress ? 1 : 0}
      onSelect={(index) => onChoose(index === 1)}
    />
  );
}
