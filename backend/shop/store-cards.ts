/** A member card that a store has issued, and that belongs to no account yet. */
export interface StoreCard {
  number: string;
  /** Printed under the scratch field on its back. */
  password: string;
  /** The store's data about its holder, if any. The number is valid with each market's country code. */
  holder?: { firstName: string; lastName: string; mobiles: string[] };
}

export const storeCards: StoreCard[] = [
  { number: '993300000001', password: '246810' },
  {
    number: '993300000002',
    password: '135791',
    holder: {
      firstName: 'Hana',
      lastName: 'Ito',
      mobiles: ['95550002', '125550002', '815550002', '8125550002', '915550002', '9175550002'],
    },
  },
];
