import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { OrderRecord } from '@/records/order';
import { ProductUtils } from '@/rules/product/product-utils';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { useDraftGuard } from '@/ui/inputs/use-draft-guard';
import { Card } from '@/ui/layout/Card';
import { Divider } from '@/ui/layout/Divider';
import { TestIds } from '@/ui/test-ids';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { Delivery, DeliveryLine } from '../deliveries/deliveries';
import { titleOf } from '../deliveries/delivery-facts';
import { OrderDeliveryProductModule } from '../line/OrderDeliveryProductModule';
import { areSelected, codesOf, toggle } from './selection';

interface Props {
  order: OrderRecord;
  groups: Delivery[];
  /** Product codes, in the order in which they were selected. */
  selected: string[];
  onChange: (selected: string[]) => void;
}

const headingOf = (group: Delivery) =>
  titleOf(group.kind === 'supplier' && !BuConfigFlags.isSeparateSupplier() ? { ...group, supplierName: '' } : group);

/** The lines of an order by delivery, to select one by one, a delivery at a time or all at once. */
export function LineChooser({ order, groups, selected, onChange }: Props) {
  useDraftGuard(selected.join());
  const box = (lines: DeliveryLine[]) => ({
    isChecked: areSelected(selected, codesOf(lines)),
    onChange: () => onChange(toggle(selected, codesOf(lines))),
  });
  const all = codesOf(groups.flatMap(({ lines }) => lines));
  const areAllSelected = areSelected(selected, all);
  return (
    <>
      <Checkbox
        isChecked={areAllSelected}
        onChange={() => onChange(areAllSelected ? [] : all)}
        label={I18n.translate('orderHistory_reorder_button_selectAll')}
        testId={TestIds.textSelectAll}
        style={styles.all}
      />
      {groups.map((group) => (
        <Card key={group.key} style={styles.group}>
          <Checkbox {...box(group.lines)} label={headingOf(group)} testId={TestIds.textSelectAll} />
          {group.lines.map((line, index) => (
            <Fragment key={line.entry.entryNumber ?? index}>
              <Divider />
              <Checkbox {...box([line])} label={ProductUtils.getBoughtName(line.entry.product)}>
                <OrderDeliveryProductModule
                  item={line.entry}
                  quantity={line.quantity}
                  orderDetailsData={order}
                  isReorder
                />
              </Checkbox>
            </Fragment>
          ))}
        </Card>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  all: { marginVertical: -Spacing.small, paddingHorizontal: Spacing.base },
  group: { paddingVertical: Spacing.smallest, gap: 0 },
});
