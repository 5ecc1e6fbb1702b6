import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import type { ScreenProps } from '@/navigation/routes';
import { useShopChanges } from '@/session/use-shop-changes';
import { storeState } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { useLoad } from '@/ui/states/page-load';
import { ChoicePage } from '../ChoicePage';
import { loadMarkets } from '../requests';
import { switchMarket } from '../switch-market';

/** Moves the app to another market until the next start. */
export default function SettingStore({ navigation, route }: ScreenProps<'SettingStore'>) {
  useShopChanges();
  const markets = useAppSelector(({ store }) => store.baseSites) ?? [];
  const [chosenId, setChosenId] = useState(() => storeState().store.region);

  const load = useLoad(async () => {
    try {
      await loadMarkets();
    } catch (failure) {
      if (!storeState().store.baseSites?.length) throw failure;
      // The markets that are known can still be chosen.
      if (navigation.isFocused()) showFailure(failure);
    }
  });
  const finish = useOneAtATime(() => switchMarket(chosenId, route));

  return (
    <ChoicePage
      title={I18n.translate('myAccount_setting_store')}
      load={load}
      rows={markets.map(({ uid, name, promotionalMessage }) => ({
        id: uid,
        display: name,
        message: promotionalMessage,
      }))}
      chosenId={markets.find(({ uid }) => uid === chosenId)?.uid}
      onChoose={setChosenId}
      button={{ label: I18n.translate('general_done'), onPress: finish }}
    />
  );
}
