import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { PageLoad } from '@/ui/states/page-load';

/** Loads a page's content again when the member comes back to it from another one. */
export function useRefreshOnReturn<Data>(load: PageLoad<Data>): void {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (load.status !== 'loading') load.refresh();
      }),
    [navigation, load],
  );
}
