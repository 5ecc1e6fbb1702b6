/** A part of a page that the middleware lays out, such as a banner or a row of links. */
export interface PageComponentVO {
  type?: string;
  title?: string;
  landingTarget?: string;
  subComponent?: PageComponentEntry[];
}

export interface PageComponentEntry {
  id?: string | number;
  title?: string;
  image?: string;
  landingTarget?: string;
}
