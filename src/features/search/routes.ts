import type { ReactNode } from 'react';
import type { ProductWsDTO } from '@/records/product';

interface TextSearch {
  /** Searched at once. */
  searchText?: string;
  /** What a photo showed. */
  cameraSearchText?: string;
  /** Shown above the results. */
  couponHeader?: ReactNode;
}

declare module '@/navigation/routes' {
  interface Routes {
    /** `callback` is called with the code that was read. */
    BarCodeScanner: { callback?: (code: string) => void } | undefined;
    /** The entry to every text search. `productCodes` are separated by commas, without "BP_". */
    search: (TextSearch & { productCodes?: string }) | undefined;
    SearchAlgolia: TextSearch | undefined;
    AlgoSearchResult: {
      searchText: string;
      /** The initial filters: the chosen values by attribute. */
      searchQuery?: { refinementList: Record<string, string[]> };
      couponHeader?: ReactNode;
    };
    /** Where the hosted index is searched, `onAlgoSearch` is called with the keyword for a photo. */
    search_camera: { onAlgoSearch?: (keyword: string) => void } | undefined;
    SearchCameraResult:
      | { base64String?: string; keyword?: string; productCodeArray?: string[]; products?: ProductWsDTO[] }
      | undefined;
  }
}
