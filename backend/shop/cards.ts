/** The card that every bank refuses. */
export const declinedCard = '4000000000000002';
/** The card whose bank lets its points repay an order. */
export const pointsCard = '5555555555554444';
/** The card whose bank asks for a one-time code. */
export const checkedCard = '4000000000003220';
export const everydayCard = '4242424242424242';
/** The banks' one-time code, as in their test systems. */
export const bankCode = '123456';

/** A card's number as the shop stores it: the first six digits identify the bank. */
export const maskCard = (number: string) => `${number.slice(0, 6)}******${number.slice(-4)}`;
export const cardTypeOf = (number: string) => (number.startsWith('4') ? 'visa' : 'master');
export const isDeclined = (masked: string | undefined) => masked === maskCard(declinedCard);
