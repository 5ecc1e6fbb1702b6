import { lookup } from '../lookup';
import { cardMode, oneClickMode, paymentIconName, tillMode } from '../shop/payment-modes';
import { picture, shade } from './svg';

/** Strokes on a grid of 24. */
type Sign = string;

const phone = 'M7.5 2.5h9v19h-9zM10.5 18.5h3';
const wallet = 'M3.5 7.5h15v12h-15zM3.5 7.5 15 4v3.5M18.5 11.5h3v4h-5a2 2 0 0 1 0-4z';
const squares = 'M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM14 14h2M20 14v3M14 18v2h2M19 20h1';

/** Payment methods without a brand. */
const methods = lookup<Record<string, [colour: string, Sign]>>({
  [cardMode]: ['#1F5FAF', 'M3 5.5h18v13H3zM3 10h18M6.5 15h4'],
  OnlineBanking: ['#B25E09', 'M3.5 9.5 12 4l8.5 5.5zM6 12v5M10 12v5M14 12v5M18 12v5M3.5 20h17'],
  BillPayment: ['#B8356B', 'M6 3h12v18l-2-1.5-2 1.5-2-1.5-2 1.5-2-1.5L6 21zM9 8h6M9 12h6'],
  COD: ['#0B8577', 'M2.5 6.5h19v11h-19zM12 9.5a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5zM6 12h.1M18 12h.1'],
  [tillMode.code]: ['#6B4FBB', 'M5 12v8h14v-8M10 20v-5h4v5M5 4h14l2 5a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0z'],
});

/** Emblems of our own for the brands, as their marks belong to them. */
const brands = lookup<Record<string, [colour: string, Sign]>>({
  [oneClickMode]: ['#2F6F62', 'M3 6h18v12H3zM13 8l-4 4.5h3.5L11 16.5l4.5-5H12z'],
  CyberSourceVisa: ['#2B2F3A', `${phone}M10 9.5a3 3 0 0 1 4 0M11.2 12a1.2 1.2 0 0 1 1.6 0`],
  AndroidPayVisa: ['#3F4E8C', `${phone}M10 10.5l1.5 1.5L14.5 9`],
  Alipay: ['#2A6FB0', wallet],
  WeChatPay: ['#2E7D4F', 'M4 8V4h4M16 4h4v4M20 16v4h-4M8 20H4v-4M7 12h10'],
  PayMe: ['#B23A48', 'M12 4a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7zM5 20a7 7 0 0 1 14 0z'],
  Octopus: ['#B85C12', 'M3 6h11v12H3zM16.5 9a4.5 4.5 0 0 1 0 6M19 6.5a8 8 0 0 1 0 11'],
  LinePay: ['#3B7F3F', 'M12 4a8 8 0 1 0 0 16 8 8 0 0 0 0-16zM8.5 12l2.5 2.5 4.5-5'],
  Atome: ['#5E5A12', 'M3 8.5h18v7H3zM9 8.5v7M15 8.5v7'],
  OVO: [
    '#5B3F99',
    'M5 7c0-1.7 3-3 7-3s7 1.3 7 3-3 3-7 3-7-1.3-7-3zM5 7v10c0 1.7 3 3 7 3s7-1.3 7-3V7M5 12c0 1.7 3 3 7 3s7-1.3 7-3',
  ],
  GoPay: ['#1B7A94', wallet],
  MoMoPay: ['#A0377A', 'M4 8h16v12H4zM4 12h16M12 8v12M12 8c-5 0-5-4-2.5-4S12 8 12 8s0-4 2.5-4S17 8 12 8z'],
  OnePayQRCode: ['#24508C', squares],
  HarbourBank: ['#1D4E79', 'M12 3.5a2 2 0 1 0 0 4 2 2 0 0 0 0-4zM12 7.5V20M8.5 10.5h7M4.5 13.5a7.5 6.5 0 0 0 15 0'],
  LotusBank: [
    '#A8446B',
    'M12 5c4 4 4 9 0 13-4-4-4-9 0-13zM4 9.5c5 0 7.5 3.5 8 8.5-5 0-8-3-8-8.5zM20 9.5c-5 0-7.5 3.5-8 8.5 5 0 8-3 8-8.5z',
  ],
  visa: [
    '#1A3F9C',
    'M1.5 8.5l2.5 7 2.5-7M8.5 8.5v7M15 9.3c-3.5-1.6-5 1.4-2.3 2.5s1.6 4.6-2 3M16.5 15.5l2.5-7 2.5 7M17.4 13h3.2',
  ],
  master: ['#B4471F', 'M9 7a5 5 0 1 0 0 10 5 5 0 0 0 0-10zM15 7a5 5 0 1 0 0 10 5 5 0 0 0 0-10z'],
  CornerMart: ['#1F7A5C', 'M4 20V9l8-5 8 5v11zM9 20v-6h6v6'],
  SunnyStop: [
    '#B86A00',
    'M12 8a4 4 0 1 0 0 8 4 4 0 0 0 0-8zM12 3v2M12 19v2M3 12h2M19 12h2M5.6 5.6 7 7M17 17l1.4 1.4M18.4 5.6 17 7M7 17l-1.4 1.4',
  ],
});

/** The logo of a payment method, a bank or a chain: white on its colour for a brand, else coloured on a pale card. */
export function drawPaymentIcon(key: string): string | undefined {
  if (!paymentIconName(key)) return undefined;
  const brand = methods[key] ? undefined : (brands[key] ?? ['#3F4E8C', wallet]);
  const [colour, sign] = brand ?? methods[key] ?? [];
  if (!colour) return undefined;
  const look = `fill="none" stroke="${brand ? '#FFFFFF' : colour}" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"`;
  return picture(
    144,
    96,
    `<rect width="144" height="96" rx="14" fill="${brand ? colour : shade(colour, 0.88)}"/>` +
      `<path transform="translate(36 12) scale(3)" d="${sign}" ${look}/>`,
  );
}
