import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Screen } from '@/ui/layout/Screen';
import { usePageTitle } from '@/ui/layout/use-page-title';
import { SearchHeader, type SearchHeaderProps } from './bar/SearchHeader';

interface Props {
  bar: SearchHeaderProps;
  onBack?: () => void;
  /** As in `Screen`. */
  reachesEnd?: boolean;
  /** Fills the page, and scrolls by itself. */
  children: ReactNode;
  overlay?: ReactNode;
}

/** The frame of the text search's pages: the search bar replaces the title. */
export function SearchPage({ bar, children, ...screen }: Props) {
  const placeHolder = I18n.translate('search_main_label_searchbar_placeholder');
  usePageTitle(placeHolder);
  const customView = <SearchHeader placeHolder={placeHolder} style={styles.bar} {...bar} />;
  return (
    <Screen {...screen} title="" appBar={{ title: undefined, customView }} showBag scrolls={false}>
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({ bar: { flex: 1 } });
