/** The shopper's current location in the app, for analytics. Written by the trackers and by the navigation listener. */
export const Constants = {
  /** A native screen outside the navigator is in front. */
  isNative: false,
  pageType: '',
  previousRouteName: '',
  currentRouteName: '',
  currentEventName: '',
};
