/** A kind of voucher. Unlike a coupon's code, each voucher has a number of its own. Amounts are in Hong Kong dollars. */
export interface Promotion {
  id: string;
  /** The shop's own, or the outside provider's, which are in the wallet. */
  source: 'OVRA' | 'E_WALLET';
  type: 'VOUCHER' | 'COUPON';
  /** Its name among the reward texts. */
  text: string;
  off: number;
  from?: number;
  transferable?: boolean;
}

export const promotions = {
  birthday: { id: 'BIRTHDAY', source: 'OVRA', type: 'VOUCHER', text: 'birthday', off: 30 },
  thanks: { id: 'THANKS', source: 'OVRA', type: 'VOUCHER', text: 'thanks', off: 20 },
  newYear: { id: 'NEWYEAR', source: 'OVRA', type: 'VOUCHER', text: 'newYear', off: 50, from: 400 },
  smallCash: { id: 'CASH25', source: 'E_WALLET', type: 'VOUCHER', text: 'cash', off: 25, transferable: true },
  largeCash: { id: 'CASH50', source: 'E_WALLET', type: 'VOUCHER', text: 'cash', off: 50 },
  membersDay: {
    id: 'MEMBERSDAY',
    source: 'E_WALLET',
    type: 'COUPON',
    text: 'membersDay',
    off: 15,
    from: 100,
    transferable: true,
  },
} satisfies Record<string, Promotion>;
