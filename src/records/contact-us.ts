/** A store or service point that shoppers can turn to. */
export interface ContactUsEntry {
  sequence?: number;
  title?: string;
  description?: string;
  latitude?: number;
  longitude?: number;
  geoPoint?: { latitude?: number; longitude?: number };
  address?: string | { formattedAddress?: string };
  operatingHours?: string;
  ohPharmacy?: string;
  contactNumber?: string;
  email?: string;
}

/** One of the chain's channels on social media. */
export interface FollowUsEntry {
  id: number;
  mediaType?: string;
  title?: string;
  /** Opens the channel in its own app. */
  key?: string;
  /** Opens it on the web. */
  content?: string;
}
