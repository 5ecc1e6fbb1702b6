/** Latest and Explore are types of the service's video list: live and upcoming ones, and everything. */
export const TabType = { Follow: 'follow', Latest: '1', Explore: '0' } as const;
export type TabType = (typeof TabType)[keyof typeof TabType];
