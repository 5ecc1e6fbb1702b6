/** Where the shopper is, as analytics sees it. Written by the trackers and by the navigation listener. */
export const Constants = {
  /** A native screen outside the navigator is in front. */
  isNative: false,
  pageType: '',
  previousRouteName: '',
  currentRouteName: '',
  currentEventName: '',
};
