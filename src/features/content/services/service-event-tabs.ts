import { I18n } from '@/config/language/i18n';

export interface ServiceEvent {
  index: number;
  uri?: string;
  title: string;
  dateTime?: string;
  details: string;
}

export interface ServiceEventTab {
  /** "beautyCourse" or "promotionEvent". */
  key: string;
  title: string;
  event: ServiceEvent[];
}

/** The stores' permanent services. */
export const ServiceEventTabs = {
  get tabContent(): ServiceEventTab[] {
    const entry = (titleKey: string, detailsKey: string) => [
      { index: 0, title: I18n.translate(titleKey), details: I18n.translate(detailsKey) },
    ];
    return [
      {
        key: 'beautyCourse',
        title: I18n.translate('service_and_event_tab_courses'),
        event: entry('service_and_event_course_title', 'service_and_event_course_details'),
      },
      {
        key: 'promotionEvent',
        title: I18n.translate('storeServiceLanding_label_promotionEvents'),
        event: entry('service_and_event_event_title', 'service_and_event_event_details'),
      },
    ];
  },
};
