import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import type { SelectionType } from '@/features/store-locator';
import { NavigationService } from '@/navigation/navigation-service';
import { Button } from '@/ui/buttons/Button';
import { ChoiceRow } from '@/ui/inputs/RadioRows';
import { Divider } from '@/ui/layout/Divider';
import { ListRow } from '@/ui/layout/ListRow';
import { Screen } from '@/ui/layout/Screen';
import { StoreLocatorAppBar } from '../click-collect/StoreLocatorAppBar';

const types: SelectionType[] = ['region', 'province', 'service'];

const text = (name: string) => I18n.translate(`checkout_clickCollectFilter_${name}`);

/** The filter of the click-and-collect picker. It has no effect on the picker. */
export default function CheckoutClickCollectFilter() {
  const [values, setValues] = useState<Partial<Record<SelectionType, string>>>({});
  const [isNearBySelected, setNearBySelected] = useState(false);

  const select = (type: SelectionType) =>
    NavigationService.push('StoreAdvSearchSelectionPage', {
      type,
      display: text(`label_${type}`),
      selectedDisplay: values[type],
      onGoBack: (selection) => setValues((now) => ({ ...now, [selection.type]: selection.value })),
    });

  return (
    <Screen
      title={I18n.translate('storeLocator_title_advancedSearch')}
      right={<Button isSmall kind="plain" label={text('button_reset')} onPress={() => setNearBySelected(false)} />}
      header={<StoreLocatorAppBar hint={text('label_searchByStreetName')} />}
      button={{
        label: text('button_searchNow'),
        onPress: () => NavigationService.navigate('CheckoutClickCollectStoreLocator'),
      }}
    >
      {types.map((type) => (
        <ListRow key={type} title={text(`label_${type}`)} value={values[type]} onPress={() => select(type)} />
      ))}
      <ChoiceRow
        row={{ display: text('label_nearby') }}
        look="mark"
        isOneOfSeveral
        isChosen={isNearBySelected}
        onPress={() => setNearBySelected(!isNearBySelected)}
      />
      <Divider kind="band" />
    </Screen>
  );
}
