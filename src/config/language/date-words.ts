import type { Language } from './languages';

// Not `Intl`: its output differs between phones and browsers, and for Thai it uses Buddhist years.

const western = {
  /** 05 Dec 2026 */
  date: 'DD MMM YYYY',
  /** 05 Dec 2026 15:04 */
  dateTime: 'DD MMM YYYY HH:mm',
  /** 05 Dec */
  dayMonth: 'DD MMM',
  /** Sat, 26 Dec */
  weekdayDate: 'ddd, D MMM',
  /** December 2026 */
  monthYear: 'MMMM YYYY',
  /** Saturday */
  weekday: 'dddd',
  time: 'HH:mm',
};

export type DateStyle = keyof typeof western;

interface DateWords {
  months: string[];
  shortMonths: string[];
  /** Starting with Sunday. */
  days: string[];
  shortDays: string[];
  styles: Record<DateStyle, string>;
}

const list = (names: string) => names.split(',');
const numbered = (name: (month: number) => string) => Array.from({ length: 12 }, (_, index) => name(index + 1));

const chinese = (week: string): DateWords => ({
  months: numbered((month) => `${month}月`),
  shortMonths: numbered((month) => `${month}月`),
  days: [...'日一二三四五六'].map((day) => `星期${day}`),
  shortDays: [...'日一二三四五六'].map((day) => week + day),
  styles: {
    ...western,
    date: 'YYYY年M月D日',
    dateTime: 'YYYY年M月D日 HH:mm',
    dayMonth: 'M月D日',
    weekdayDate: 'M月D日（ddd）',
    monthYear: 'YYYY年M月',
  },
});

export const dateWords: Record<Language['plain'], DateWords> = {
  en: {
    months: list('January,February,March,April,May,June,July,August,September,October,November,December'),
    shortMonths: list('Jan,Feb,Mar,Apr,May,Jun,Jul,Aug,Sep,Oct,Nov,Dec'),
    days: list('Sunday,Monday,Tuesday,Wednesday,Thursday,Friday,Saturday'),
    shortDays: list('Sun,Mon,Tue,Wed,Thu,Fri,Sat'),
    styles: western,
  },
  zh_HK: chinese('週'),
  zh_TW: chinese('週'),
  zh_CN: chinese('周'),
  th: {
    months: list('มกราคม,กุมภาพันธ์,มีนาคม,เมษายน,พฤษภาคม,มิถุนายน,กรกฎาคม,สิงหาคม,กันยายน,ตุลาคม,พฤศจิกายน,ธันวาคม'),
    shortMonths: list('ม.ค.,ก.พ.,มี.ค.,เม.ย.,พ.ค.,มิ.ย.,ก.ค.,ส.ค.,ก.ย.,ต.ค.,พ.ย.,ธ.ค.'),
    days: list('วันอาทิตย์,วันจันทร์,วันอังคาร,วันพุธ,วันพฤหัสบดี,วันศุกร์,วันเสาร์'),
    shortDays: list('อา.,จ.,อ.,พ.,พฤ.,ศ.,ส.'),
    styles: { ...western, weekdayDate: 'ddd D MMM' },
  },
  id: {
    months: list('Januari,Februari,Maret,April,Mei,Juni,Juli,Agustus,September,Oktober,November,Desember'),
    shortMonths: list('Jan,Feb,Mar,Apr,Mei,Jun,Jul,Agu,Sep,Okt,Nov,Des'),
    days: list('Minggu,Senin,Selasa,Rabu,Kamis,Jumat,Sabtu'),
    shortDays: list('Min,Sen,Sel,Rab,Kam,Jum,Sab'),
    styles: western,
  },
  vi: {
    months: numbered((month) => `tháng ${month}`),
    shortMonths: numbered((month) => `thg ${month}`),
    days: list('Chủ Nhật,Thứ Hai,Thứ Ba,Thứ Tư,Thứ Năm,Thứ Sáu,Thứ Bảy'),
    shortDays: list('CN,T2,T3,T4,T5,T6,T7'),
    styles: { ...western, date: 'DD/MM/YYYY', dateTime: 'HH:mm DD/MM/YYYY', monthYear: 'MMMM [năm] YYYY' },
  },
};
