/** A part of a page that the middleware lays out, such as a banner or a row of links. */
export interface PageComponentVO {
  id?: string | number;
  type?: string;
  title?: string;
  titleColor?: string;
  subTitle?: string;
  subTitleColor?: string;
  image?: string;
  background?: string;
  landingTarget?: string;
  subComponent?: PageComponentEntry[];
}

export interface PageComponentEntry {
  id?: string | number;
  type?: string;
  title?: string;
  subTitle?: string;
  /** A product code, in lists of products. */
  value?: string;
  /** For the card that leads to more live streams: its position in the strip, counted from 0. */
  sequence?: number;
  /** For the card of interests before the live streams: its topics. */
  subComponentChildVOList?: { title?: string }[];
  image?: string;
  landingTarget?: string;
}

export interface ComponentPage {
  name?: string;
  pageComponentVOList?: PageComponentVO[];
}
