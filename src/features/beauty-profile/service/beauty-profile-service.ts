import { getColorOfTheYearProducts } from './colour-of-the-year';
import * as productLookUps from './product-look-ups';
import { decideProfileAction } from './profile-actions';
import { getActiveButton, getProfileFilters, getProfileFiltersEventLogData } from './profile-filters';
import { getBeautyProfileTutorialData } from './tutorial';

const LONGEST_STORE_NAME = 26;

/** Shared by the beauty profile's screens. Its requests never fail: they resolve with null. */
export const BeautyProfileService = {
  getColorOfTheYearProducts,

  /** Chinese characters extend further down than Latin capitals. */
  getSeasonalTitleUnderlineTopMargin: (language: string): number => (/^(zh|cn)([-_]|$)/.test(language) ? -10 : -20),

  truncateStoreNameIfTooLong: (name: string): string =>
    name.length > LONGEST_STORE_NAME ? `${name.slice(0, LONGEST_STORE_NAME)}...` : name,

  // Callers import these directly.
  decideProfileAction,
  getProfileFilters,
  getProfileFiltersEventLogData,
  getBeautyProfileTutorialData,

  // No screen uses these yet.
  getActiveButton,
  ...productLookUps,
};
