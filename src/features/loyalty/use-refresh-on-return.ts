import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { PageLoad } from '@/ui/states/page-load';

/** Reloads a page's content when the member returns to it from another one. */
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
