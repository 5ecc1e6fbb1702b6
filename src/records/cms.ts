/** A content page of the commerce backend: slots that hold components. */
export interface CmsPage {
  /** Such as "brandLandingPageTemplate"; it determines the page's look. */
  template?: string;
  title?: string;
  contentSlots?: { contentSlot?: CmsContentSlot[] };
}

export interface CmsContentSlot {
  slotId?: string;
  /** Determines the component that renders the slot. */
  position?: string;
  components?: { component?: CmsComponent[] };
}

/** A picture, as a path below the image host. */
export interface CmsMedia {
  url?: string;
}

/** Lists in components are texts of uids or codes, separated by spaces. */
export interface CmsComponent {
  uid?: string;
  typeCode?: string;
  name?: string;
  title?: string;
  headline?: string;
  /** Heading above a row of banners. */
  displayTitle?: string;
  /** Distinguishes the components inside another one. */
  label?: string;
  /** Title of a group of links. */
  header?: string;
  /** A paragraph; of a video the address of its player. */
  content?: string;
  description?: string;
  /** Below a video. */
  descriptionText?: string;
  media?: CmsMedia;
  /** Takes precedence over `media`. */
  mediaForMobile?: CmsMedia;
  urlLink?: string;
  url?: string;
  linkName?: string;

  // Lists
  banners?: string;
  events?: string;
  blogPosts?: string;
  subcategories?: string;
  serviceRows?: string;
  sections?: string;
  nestedComponents?: string;
  iconLinkComponents?: string;
  productCodes?: string;

  // A category, a product or a search that the component leads to
  categoryCode?: string;
  categoryName?: string;
  image?: CmsMedia;
  product?: string;
  searchQuery?: string;
  /** A category code, in the tabs of a product carousel. */
  categories?: string;
  /** The search that finds the products of a product banner. */
  products?: string;
  video?: CmsComponent;
  /** A picture with text below it. */
  responsiveBanner?: { title?: string; content?: string; media?: { mobile?: CmsMedia } };

  // An event or a blog post
  summary?: string;
  remark?: string;
  summaryMedia?: CmsMedia;
  /** An event's day or days, written for the shopper like its texts: "1-31 May 2026". */
  datePost?: string;
  postDate?: string;

  // A digital catalogue and its pages
  readingEntries?: string;
  readingChildPageEntries?: string;
  startDate?: string;
  endDate?: string;
  coverMedia?: CmsMedia;
  contentMedia?: CmsMedia;
}

export interface CmsComponentList {
  component?: CmsComponent[];
}
