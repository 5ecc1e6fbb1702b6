/** The recipient of a Taiwanese electronic invoice. */
export type InvoiceCarrierType = 'MEMBER' | 'CHARITY' | 'MOBILE' | 'CITIZEN_DIGITAL_CERTIFICATE' | 'PAPER';

export interface InvoiceOption {
  /** Without it nothing is chosen. */
  carrierType?: InvoiceCarrierType | '';
  charityCode?: string;
  /** The donation is recorded on a mobile barcode or a certificate. */
  charityMoreFlag?: boolean;
  phoneBarCode?: string;
  confirmPhoneBarCode?: string;
  citizenDCBarCode?: string;
  confirmCitizenDCBarCode?: string;
  /** The tax number of a company that buys. */
  businessNumber?: string;
  /** Where a paper invoice is sent; the two places by their names. */
  region?: string;
  district?: string;
  address?: string;
}
