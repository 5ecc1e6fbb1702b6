import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { ChoicePage } from '../ChoicePage';

/** The markets that a new shopper can choose from. */
export default function SelectRegions({ navigation, route: { params } }: ScreenProps<'Select_Regions'>) {
  const { regions, selectedIndex = -1, onSelected, hideBackButton } = params;
  const [chosenId, setChosenId] = useState(regions[selectedIndex]?.uid);

  const choose = useOneAtATime(async (id: string) => {
    const site = regions.find(({ uid }) => uid === id);
    if (!site) return;
    setChosenId(id);
    await onSelected(site);
    if (!hideBackButton && navigation.isFocused()) navigation.goBack();
  });

  return (
    <ChoicePage
      title={I18n.translate('splash_selectRegion_title')}
      showBack={!hideBackButton}
      rows={regions.map(({ uid, name }) => ({ id: uid, display: name }))}
      chosenId={chosenId}
      onChoose={choose}
    />
  );
}
