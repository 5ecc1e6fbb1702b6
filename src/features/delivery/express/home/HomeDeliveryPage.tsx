import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { openEditAddress } from '@/features/address-book';
import { useDeliveryChange } from '@/flows/use-delivery-change';
import type { MemberAddress } from '@/records/address';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { Card } from '@/ui/layout/Card';
import { DockedFoot } from '@/ui/layout/DockedFoot';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonList } from '@/ui/states/Skeleton';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { AddressChoice } from '../../address-list/AddressChoice';
import { closeUnlessLeft } from '../express-bag';
import { Notice } from '../Notice';
import { AreaPickers } from './AreaPickers';
import { type AddressMode, firstMode, placeOf } from './address-mode';
import { addressAvailability } from './address-rules';
import { AreaMessages } from './area-rules';
import { ChoiceError } from './choice-error';
import { DeliveryAreaRow } from './DeliveryAreaRow';
import { deliverToAddress, deliverToArea, deliverToPlace } from './deliver-home';
import { FirstAddressFromScratch } from './FirstAddressFromScratch';
import { loadBook } from './load-book';
import { SmartPicker } from './SmartPicker';
import { useArea } from './use-area';

/** The id of the delivery-area row among those of the saved addresses. */
const AREA = Symbol('area');

/** Where express orders are delivered: to a saved address, a first one, a place or an area. */
export function HomeDeliveryPage() {
  const book = useLoad(loadBook);
  // The store's list follows the edits.
  const stored = useAppSelector((state) => state.address.addressList?.addresses);
  const addresses = (book.data?.addresses && stored) ?? [];
  const regionSupportExpress = useAppSelector(CartSelectors.regionSupportExpress);
  const needs = { regionSupportExpress, needsPostalCode: Boolean(BuConfigFlags.shouldPostalCodeVisible()) };

  const [laterMode, setMode] = useState<AddressMode>();
  const mode: AddressMode =
    book.status === 'loading'
      ? { kind: 'loading' }
      : (laterMode ?? firstMode(Boolean(BuConfigFlags.smartAddressEnabled()), book.data?.addresses));
  const entry = useArea(mode.kind === 'regular' || mode.kind === 'cannotFindYourAddress');

  const [pressed, setPressed] = useState<string | typeof AREA>();
  const chosen = addresses.length === 0 ? AREA : (pressed ?? book.data?.firstId);
  const address = addresses.find((one) => one.id === chosen && addressAvailability(one, needs).isSelectable);

  const submit = useDeliveryChange();
  const finishWith = (deliver: () => Promise<void>) => {
    const goBack = closeUnlessLeft();
    return submit(() => deliver().then(goBack));
  };
  const confirm = () =>
    finishWith(async () => {
      if (address?.id) return deliverToAddress(address.id);
      if (chosen !== AREA) throw new ChoiceError(AreaMessages.nothingChosen);
      return mode.kind === 'smart' ? deliverToPlace(placeOf(mode)) : deliverToArea(entry.form, entry.area);
    });
  const takeFirstAddress = ({ id, isHomeExpressDeliverySupported }: MemberAddress) =>
    finishWith(async () => {
      if (id && isHomeExpressDeliverySupported !== false) return deliverToAddress(id);
      // The address was saved nevertheless: the page continues with a book that contains it.
      setMode(undefined);
      void book.reload();
      throw new ChoiceError(AreaMessages.notServed);
    });

  if (mode.kind === 'loading') return <SkeletonList count={3} style={styles.padded} />;
  if (mode.kind === 'fromScratch' || mode.kind === 'fromScratchManual') {
    return (
      <>
        <Notice />
        <FirstAddressFromScratch
          key={mode.kind}
          isManual={mode.kind === 'fromScratchManual'}
          knownPlace={book.data?.place}
          onCannotFindYourAddress={() => setMode({ kind: 'fromScratchManual' })}
          onSaved={takeFirstAddress}
        />
      </>
    );
  }

  const title = I18n.translate('express_mode_delivery_address_title');
  return (
    <View style={styles.page}>
      <Notice />
      <ScrollView keyboardShouldPersistTaps="handled">
        <View role={addresses.length > 0 ? 'radiogroup' : 'group'} aria-label={title} style={styles.padded}>
          {book.status === 'failed' && (
            <Card>
              {/* Another load would take the choice away from an area that was begun below. */}
              <LoadFailed
                isFault={book.isFault}
                onRetry={book.reload}
                onReconnect={laterMode || entry.isBegun ? null : undefined}
              />
            </Card>
          )}
          {addresses.length > 0 && (
            <Card isList>
              {addresses.map((one) => (
                <AddressChoice
                  key={one.id}
                  address={one}
                  {...addressAvailability(one, needs)}
                  isSelected={one === address}
                  onSelect={() => setPressed(one.id)}
                  onEdit={() => openEditAddress(one)}
                />
              ))}
            </Card>
          )}
          <DeliveryAreaRow
            isAlone={addresses.length === 0}
            isSelected={chosen === AREA}
            onSelect={() => setPressed(AREA)}
          >
            {mode.kind === 'smart' ? (
              <SmartPicker
                place={placeOf(mode)}
                onPlaceChosen={(placeDetails) =>
                  setMode({ kind: 'smart', stage: { kind: 'addressSelected', placeDetails } })
                }
                onCannotFindYourAddress={() => setMode({ kind: 'cannotFindYourAddress' })}
              />
            ) : (
              <AreaPickers entry={entry} onSubmit={confirm} />
            )}
          </DeliveryAreaRow>
        </View>
      </ScrollView>
      <DockedFoot
        button={{ label: I18n.translate('express_mode_delivery_submit'), testId: 'express-deliver', onPress: confirm }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Palette.page },
  padded: { padding: Spacing.base, gap: Spacing.base },
});
