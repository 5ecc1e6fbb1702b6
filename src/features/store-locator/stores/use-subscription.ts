import { useEffect, useRef, useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { asList } from '@/basics/as-list';
import { I18n } from '@/config/language/i18n';
import { failedChangeText } from '@/flows/failed-change-text';
import { askToSignIn } from '@/navigation/sign-in';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { StoreListActions } from '@/store/store-list/actions';
import { useAppSelector } from '@/store/use-app-selector';

/** Whether the member follows a store's news, and a function to change it. */
export function useSubscription(storeName: string | undefined) {
  const isLogin = useAppSelector(MemberSession.isLogin);
  const [subscribed, setSubscribed] = useState(false);
  const [isBusy, setBusy] = useState(false);
  /** After a press, a list that was requested before it is outdated. */
  const wasPressed = useRef(false);

  useEffect(() => {
    if (!isLogin) return;
    dispatch(
      StoreListActions.postStoreSubscriptionRead({}, (stores) => {
        if (!wasPressed.current) setSubscribed(asList(stores).some(({ name }) => name === storeName));
      }),
    );
  }, [isLogin, storeName]);

  async function change(wanted: boolean): Promise<void> {
    const request = wanted ? StoreListActions.postStoreSubscriptionAdd : StoreListActions.deleteStoreSubscription;
    setBusy(true);
    try {
      await ask((done, failed) => request({ storeName }, done, failed));
      wasPressed.current = true;
      setSubscribed(wanted);
    } catch (failure) {
      const refused = I18n.translate(wanted ? 'store_detail_subscribe_failed' : 'store_detail_unsubscribe_failed');
      Dialogs.showLocal(failedChangeText(failure, refused));
    }
    setBusy(false);
  }

  const toggle = () => (isLogin ? change(!subscribed) : askToSignIn(() => change(true)));
  return { subscribed, isBusy, toggle };
}
