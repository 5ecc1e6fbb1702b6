import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { NavigationService } from '@/navigation/navigation-service';
import type { OrderRecord } from '@/records/order';

export type EnquiryParams = {
  orderCode: string;
  /** Undefined when the list is the opener: its records lack the lines. */
  orderDetailsData?: OrderRecord;
  preselectedProductCode?: string;
};

export function openEnquiry(params: EnquiryParams): void {
  const usesForm = BuConfigFlags.isOrderEnquiryUsingForm();
  NavigationService.navigate(usesForm ? 'OrderHistoryEnquiryFormPage' : 'OrderHistoryEnquiryPage', params);
}
