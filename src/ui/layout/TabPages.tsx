import { Platform } from 'react-native';
import { type Route, TabView, type TabViewProps } from 'react-native-tab-view';

/**
 * Pages behind tabs. The library closes the keyboard whenever the pages change their width. In a browser a covered
 * screen has none, so it would take the cursor from the field of the page that has just covered it.
 */
export const TabPages = <Page extends Route>(props: TabViewProps<Page>) => (
  <TabView keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'auto'} {...props} />
);
