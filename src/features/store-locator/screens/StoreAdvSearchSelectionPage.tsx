import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { listed } from '@/config/language/punctuation';
import { NavigationService } from '@/navigation/navigation-service';
import type { ParamsOf, ScreenProps } from '@/navigation/routes';
import { ChoiceRow } from '@/ui/inputs/RadioRows';
import { Screen } from '@/ui/layout/Screen';
import type { Load } from '@/ui/states/page-load';
import type { Selection } from '../routes';
import { useRegions, useServices } from '../search/use-filter-lists';

type Params = ParamsOf<'StoreAdvSearchSelectionPage'>;

function done({ type, display, onGoBack }: Params, chosen: Omit<Selection, 'type' | 'display'>) {
  const onPress = () => {
    onGoBack({ type, display, ...chosen });
    NavigationService.goBack();
  };
  return { label: I18n.translate('general_done'), onPress };
}

const frame = ({ display }: Params, load: Load, count: number) => ({
  title: display,
  load,
  isEmpty: count === 0,
  empty: { title: I18n.translate('storeLocator_label_nothingToChoose') },
});

/** One region or district, or all of them. */
function Places(params: Params) {
  const load = useRegions(params.purpose);
  const regions = load.data ?? [];
  const names =
    params.type === 'region'
      ? regions.map(({ name }) => name)
      : regions.filter(({ name }) => name === (params.selectedRegion ?? name)).flatMap(({ districts }) => districts);
  const [value, setValue] = useState(params.selectedDisplay ?? '');
  return (
    <Screen {...frame(params, load, names.length)} button={done(params, { value, index: names.indexOf(value) })}>
      {['', ...new Set(names)].map((name) => (
        <ChoiceRow
          key={name}
          row={{ display: name || I18n.translate('storeLocator_label_all') }}
          look="mark"
          isChosen={name === value}
          onPress={() => setValue(name)}
        />
      ))}
    </Screen>
  );
}

/** Any number of services. */
function Services(params: Params) {
  const load = useServices();
  const services = load.data ?? [];
  const [changed, setChanged] = useState<number[]>();
  const wasChosen = (name?: string) => listed(['', params.selectedDisplay, '']).includes(listed(['', name, '']));
  const radioID = changed ?? services.flatMap(({ name }, at) => (wasChosen(name) ? at : []));
  const chosen = services.filter((_, at) => radioID.includes(at));
  const value = listed(chosen.map(({ name }) => name));
  const code = chosen.map((service) => service.code).join(',');
  return (
    <Screen {...frame(params, load, services.length)} button={done(params, { value, code, radioID })}>
      {services.map((service, at) => (
        <ChoiceRow
          key={service.code}
          row={{ display: service.name }}
          look="mark"
          isOneOfSeveral
          isChosen={radioID.includes(at)}
          onPress={() => setChanged(radioID.includes(at) ? radioID.filter((id) => id !== at) : [...radioID, at])}
        />
      ))}
    </Screen>
  );
}

/** The options of one row in a store filter. */
export default function StoreAdvSearchSelectionPage({ route: { params } }: ScreenProps<'StoreAdvSearchSelectionPage'>) {
  return params.type === 'service' ? <Services {...params} /> : <Places {...params} />;
}
