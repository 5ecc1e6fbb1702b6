import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { OrderRecord } from '@/records/order';
import { Card } from '@/ui/layout/Card';
import { Divider } from '@/ui/layout/Divider';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading, ViewAllLink } from '@/ui/text/SectionHeading';
import { Palette } from '@/ui/tokens/design-tokens';
import { OrderLines } from './OrderLines';
import type { ReorderOffer } from './reorder-offer';

const label = (name: string) => I18n.translate(`orderHistory_reorderOos_label_${name}`);

/** Says that some products of the order are not available, and lists them in a sheet. */
export function UnavailableNotice({ order, offer }: { order: OrderRecord; offer: ReorderOffer }) {
  const [isOpen, setIsOpen] = useState(false);
  const lists = Object.entries({ outOfStockItem: offer.outOfStock, noLongerExistItem: offer.noLongerExist }).filter(
    ([, lines]) => lines.length > 0,
  );
  if (lists.length === 0) return null;
  const close = () => setIsOpen(false);
  return (
    <Card style={styles.notice}>
      <CustomText variant="body">
        {MessageCatalogue.getMessage('REORDER_OUTOFSTOCK_DESC') || label('oosTitle')}
      </CustomText>
      <ViewAllLink text={I18n.translate('orderHistory_reorder_button_moreDetails')} onPress={() => setIsOpen(true)} />
      <ModalSheet
        isOpen={isOpen}
        title={label('oosTitle')}
        onClose={close}
        button={{ label: I18n.translate('orderHistory_reorderOos_button_dismiss'), onPress: close }}
      >
        <CustomText variant="body" color="textSecondary">
          {label('oosDesc')}
        </CustomText>
        {lists.map(([name, lines]) => (
          <Fragment key={name}>
            <Divider />
            <SectionHeading title={label(name)} />
            <OrderLines order={order} lines={lines} />
          </Fragment>
        ))}
      </ModalSheet>
    </Card>
  );
}

const styles = StyleSheet.create({ notice: { backgroundColor: Palette.warningTint } });
