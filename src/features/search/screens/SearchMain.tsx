import { useEffect, useState } from 'react';
import { decoded } from '@/basics/decoded';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { BackendSearch } from '../backend/BackendSearch';
import { SearchPage } from '../SearchPage';
import { reportSearchOpened } from '../search-events';

/** The entry to every text search. Where the market searches the hosted index, that page replaces this one. */
export default function SearchMain(props: ScreenProps<'search'>) {
  const { params } = props.route;
  // The index cannot look products up by their codes.
  const [isHosted] = useState(() => BuConfigFlags.isAlgoliaPLPSearchDataSource() && !params?.productCodes);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    reportSearchOpened();
    if (!isHosted) return;
    const { couponHeader, cameraSearchText, searchText } = params ?? {};
    NavigationService.replace('SearchAlgolia', {
      couponHeader,
      cameraSearchText,
      ...(searchText && { searchText: decoded(searchText) }),
    });
  }, []);

  if (isHosted) return <SearchPage bar={{ isTextfieldEnable: false, isShowCameraBtn: false }}>{null}</SearchPage>;
  return <BackendSearch {...props} />;
}
