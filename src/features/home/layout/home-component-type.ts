/** The kinds of home module, by the names that they use when one of their items is pressed. */
export const HomeComponentType = {
  ImageModule_Mode_1: 0,
  ImageModule_Mode_2: 1,
  NavigationModule_Mode_1: 2,
  NavigationModule_Mode_2: 3,
  TextNavModule: 4,
  MagicModule_1rowList: 5,
  MagicModule_1left2right: 6,
  PosterModule: 7,
  verticalProductModule: 8,
  FlashSalesModule: 9,
  ExpressEntryPointModule: 10,
  MakeUpBrandingModule: 11,
  LiveStreamModule: 12,
} as const;
export type HomeComponentType = (typeof HomeComponentType)[keyof typeof HomeComponentType];
