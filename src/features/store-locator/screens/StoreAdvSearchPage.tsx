import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { usePosition } from '@/flows/use-position';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { Switch } from '@/ui/inputs/Switch';
import { Card } from '@/ui/layout/Card';
import { ListRow } from '@/ui/layout/ListRow';
import { Screen } from '@/ui/layout/Screen';
import { TestIds } from '@/ui/test-ids';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { SelectionType } from '../routes';
import { macauRegion, searchOf, withSelection } from '../search/store-search';

const labels: Record<SelectionType, string> = {
  region: 'storeLocator_label_searchRegion',
  province: 'storeLocator_label_searchProvince',
  service: 'storeLocator_label_searchService',
};

/** Filters the stores by region, district, services and distance, and opens the locator. */
export default function StoreAdvSearchPage({ route, navigation }: ScreenProps<'StoreAdvSearchPage'>) {
  const params = route.params ?? {};
  const [search, setSearch] = useState(() => searchOf(params));
  const { position, locate } = usePosition();

  async function setNearby(isWanted: boolean): Promise<void> {
    const isNearby = isWanted && Boolean(position ?? (await locate()));
    setSearch((now) => ({ ...now, isNearby }));
  }

  function row(type: SelectionType, value: string | undefined, disabled = false) {
    const display = I18n.translate(labels[type]);
    const open = () =>
      NavigationService.push('StoreAdvSearchSelectionPage', {
        type,
        display,
        selectedDisplay: value,
        selectedRegion: search.region,
        purpose: params,
        onGoBack: (selection) => setSearch((now) => withSelection(now, selection)),
      });
    const shown = value ?? I18n.translate('storeLocator_label_all');
    return <ListRow title={display} value={shown} disabled={disabled} onPress={open} />;
  }

  function showStores(): void {
    // The locator that opened this page gets the search; one further down belongs to something else.
    const isAsked = navigation.getState().routes.at(-2)?.name === 'store_locator';
    NavigationService[isAsked ? 'navigate' : 'push']('store_locator', { ...params, search });
  }

  return (
    <Screen
      testID="store-filter"
      title={I18n.translate(
        params.isShowSFLocker ? 'storeLocator_title_findLocker' : 'storeLocator_title_advancedSearch',
      )}
      right={
        <Button
          isSmall
          kind="plain"
          label={I18n.translate('general_reset')}
          testId={TestIds.storeBtnReset}
          onPress={() => setSearch({})}
        />
      }
      ground="page"
      isPadded
      button={{
        label: I18n.translate('storeLocator_button_search'),
        onPress: showStores,
      }}
    >
      <Card isList>
        {row('region', search.region)}
        {/* Macau is searched as a whole. */}
        {row('province', search.district, !search.region || search.region === macauRegion())}
        {!params.isShowSFLocker && row('service', search.services?.names)}
      </Card>
      <Card style={styles.nearby}>
        <Switch
          label={I18n.translate('storeLocator_label_nearby')}
          description={I18n.translate('storeLocator_label_nearbyHint')}
          isOn={Boolean(search.isNearby && position)}
          onChange={setNearby}
        />
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({ nearby: { paddingVertical: Spacing.smaller } });
