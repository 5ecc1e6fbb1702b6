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
  cat_name?: string;
  store_name?: string;
}

/** A product that a video presents. */
export interface LiveShopItem {
  image_1?: string;
}
