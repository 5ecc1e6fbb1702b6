type Prefix = number | [from: number, to: number];

/** The first row that matches a number's leading digits. */
const brands: { brand: string; prefixes: Prefix[]; whole?: RegExp }[] = [
  { brand: 'Visa Electron', prefixes: [4026, 417500, 4508, 4844, 4913, 4917] },
  { brand: 'Visa', prefixes: [4] },
  {
    brand: 'Mastercard',
    prefixes: [
      [51, 55],
      [2221, 2720],
    ],
    whole: /^\d{16}$/,
  },
  { brand: 'AMEX', prefixes: [34, 37] },
  { brand: 'Discover', prefixes: [6011, [622126, 622925], [644, 649], 65] },
  { brand: 'Diners', prefixes: [36] },
  { brand: 'Diners - Carte Blanche', prefixes: [[300, 305]] },
  { brand: 'JCB', prefixes: [[3528, 3589]] },
];

function beginsWith(cardNumber: string, prefix: Prefix): boolean {
  const [from, to] = typeof prefix === 'number' ? [prefix, prefix] : prefix;
  const head = Number(cardNumber.slice(0, String(from).length));
  return head >= from && head <= to;
}

export function GetCardType(cardNumber?: string | null): string {
  const number = cardNumber ?? '';
  const row = brands.find(
    ({ prefixes, whole }) => whole?.test(number) !== false && prefixes.some((one) => beginsWith(number, one)),
  );
  return row?.brand ?? '';
}
