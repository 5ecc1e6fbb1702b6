import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { HostedResults, ResultsPlaceholder } from '../hosted/HostedResults';
import { useHostedIndex } from '../hosted/hosted-index';
import { SearchPage } from '../SearchPage';

/** The arrow closes the whole search, including the page on which the text was typed. */
function leave(): void {
  const below = NavigationService.navigationRef.current?.getRootState()?.routes.at(-2);
  if (below?.name === 'SearchAlgolia') NavigationService.pop(2);
  else NavigationService.navigate('Main', { screen: 'Home' });
}

/** The results of the hosted index. A press on the search bar returns to the typing. */
export default function AlgoSearchResult({ route: { params } }: ScreenProps<'AlgoSearchResult'>) {
  const { index, hasFailed, retry } = useHostedIndex();
  const searchAgain = () => NavigationService.pop();
  const bar = {
    value: params.searchText,
    isTextfieldEnable: false,
    isShowCameraBtn: false,
    onFocus: searchAgain,
  };
  return (
    <SearchPage bar={bar} onBack={leave} reachesEnd>
      {index && <HostedResults index={index} onSearchAgain={searchAgain} {...params} />}
      {!index && (hasFailed ? <LoadFailed hasPicture onRetry={retry} /> : <ResultsPlaceholder />)}
    </SearchPage>
  );
}
