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
