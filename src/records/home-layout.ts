/** A text or picture for each language, by the middleware's codes. */
export type LanguageMap = Partial<Record<string, string>>;

/** The target of a press: market, kind of link and id. */
export interface LayoutTarget {
  bu?: string;
  path?: string;
  id?: string;
}

/** A tab of the home page. */
export interface AppDecorateTab {
  templetName?: string;
  tabName?: string;
  decorateBgColor?: string;
  tabBgColor?: string;
  tabTextColor?: string;
  selectedTabTextColor?: string;
  /** A list of modules, as JSON text. */
  configJson?: string;
}

/** A part of a tab, such as a row of banners. */
export interface HomeModuleConfig {
  id?: string;
  /** Each kind of module has settings of its own. */
  config?: Record<string, unknown>;
  tvyComponentId?: string;
  insiderKeyType?: string;
}
