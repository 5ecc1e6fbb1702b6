import type { ReactNode } from 'react';
import type { ScreenNavigation } from '@/navigation/routes';
import type { LayoutTarget } from '@/records/home-layout';
import type { HomeComponentType } from './home-component-type';

/** The details of a press: the pressed item's `targetConfig` and its position. */
export interface PressRecord extends LayoutTarget {
  componentId: HomeComponentType;
  /** Title of the page that opens. */
  title?: string;
  /** The item's index in its module. */
  index?: number;
  /** The press is reported under this name; without one the module reports it itself. */
  eventName?: string;
}

/** Props that the home adds to a module's settings in the layout. Other pages may leave all of them out. */
export interface HomeSettings {
  /** Reports the press and follows the item's link. */
  onPress?: (press: PressRecord) => void;
  /** The middleware's code of the current language: the key of every text and image (`CmsLangHelper`). */
  lang?: string;
  /** What the layout calls the entry: two kinds of them may share a module. */
  entryId?: string;
  /** Identifies this use of the module in reports; some modules choose their look by it. */
  tvyComponentId?: string;
  /** Identifies the recommendations of a product strip. */
  insiderKeyType?: string;
  marginLeftRight?: number;
  marginUpDown?: number;
  /** Switches between the standard and the express home; only the express entry gets it. */
  onHomePageModeChange?: () => void;
}

/** The props of a home module; `Settings` are those from the layout, any of which may be missing. */
export interface HomeModuleProps<Settings extends object = object> {
  config: Partial<Settings> & HomeSettings;
  navigation?: ScreenNavigation;
  /** Keeps the module's place until its code is there. One that loads its content renders it until then. */
  waiting?: ReactNode;
}
