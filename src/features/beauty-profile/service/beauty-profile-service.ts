import { getColorOfTheYearProducts } from './colour-of-the-year';
import { decideProfileAction } from './profile-actions';
import { getProfileFilters, getProfileFiltersEventLogData } from './profile-filters';
import { getBeautyProfileTutorialData } from './tutorial';

const LONGEST_STORE_NAME = 26;

/** What the beauty profile's screens share. Its requests never fail: they answer null. */
export const BeautyProfileService = {
  decideProfileAction,
  getProfileFilters,
  getProfileFiltersEventLogData,
  getBeautyProfileTutorialData,
  getColorOfTheYearProducts,

  /** Chinese characters reach lower than Latin capitals. */
  getSeasonalTitleUnderlineTopMargin: (language: string): number => (/^(zh|cn)([-_]|$)/.test(language) ? -10 : -20),

  truncateStoreNameIfTooLong: (name: string): string =>
    name.length > LONGEST_STORE_NAME ? `${name.slice(0, LONGEST_STORE_NAME)}...` : name,
};
