import type { ReactNode } from 'react';
import type { ProductWsDTO } from '@/records/product';

interface TextSearch {
  /** Searched at once. */
  searchText?: string;
  /** What a photo showed. */
  cameraSearchText?: string;
  /** Stands above the results. */
  couponHeader?: ReactNode;
}

declare module '@/navigation/routes' {
  interface Routes {
    /** `callback` is given the code that was read. */
    BarCodeScanner: { callback?: (code: string) => void } | undefined;
    /** Every text search begins here. `productCodes` are parted by commas, and come without "BP_". */
    search: (TextSearch & { productCodes?: string }) | undefined;
    SearchAlgolia: TextSearch | undefined;
    AlgoSearchResult: {
      searchText: string;
      /** The filters to begin with: the chosen values by attribute. */
      searchQuery?: { refinementList: Record<string, string[]> };
      couponHeader?: ReactNode;
    };
    /** Where the hosted index is searched, `onAlgoSearch` is given the keyword that a photo shows. */
    search_camera: { onAlgoSearch?: (keyword: string) => void } | undefined;
    SearchCameraResult:
      | { base64String?: string; keyword?: string; productCodeArray?: string[]; products?: ProductWsDTO[] }
      | undefined;
  }
}
