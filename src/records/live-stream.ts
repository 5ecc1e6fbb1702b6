/** A video of the live-stream service. */
export interface LiveVideo {
  vid_id: string;
  vid_title?: string;
  vid_views?: string | number;
  vid_thumbnail?: string;
  /** 2 live, 0 replay, 1 coming soon. */
  vid_status?: string | number;
  vidcomments?: string;
  vidchats?: string;
  likecount?: string | number;
  cat_id?: string;
  cat_name?: string;
  store_name?: string;
  /** The host's name, id and picture. */
  profile_realname?: string;
  host_id?: string;
  store_thumb_img?: string;
  /** A media file, or a YouTube watch address. */
  vid_location?: string;
  /** In seconds since 1970. */
  vid_starttime?: number;
  vid_endtime?: number;
}

/** The stream that sells a product. */
export interface ProductStream {
  /** The number of its viewers is not shown. */
  status?: boolean;
  vid_id?: string;
  vid_views?: string | number;
}

/** A product that a video presents. */
export interface LiveShopItem {
  item_id?: string;
  product_code?: string;
  item_title?: string;
  brand_name?: string;
  item_url?: string;
  image_1?: string;
}

export interface LiveCategory {
  cat_id: string;
  cat_name?: string;
}

/** A host, as the search finds one. */
export interface LiveHostSummary {
  host_id?: string;
  host_name?: string;
  follower?: number;
  store_thumb_img?: string;
}

export interface LiveHost {
  status?: boolean;
  /** "YES" when the member follows the host. */
  is_followed?: string;
  avatar_image?: string;
  video_count?: number;
  followhost_count?: number;
  data?: LiveVideo[];
}

/** The member's identity on the live-stream server. */
export interface LiveViewer {
  hashedId?: string;
  maskedCustomerName?: string;
}

/** A stream that products in the bag came from. */
export interface BagStream {
  videoId?: string;
  startTime?: string;
  endTime?: string;
}
