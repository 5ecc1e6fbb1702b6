import type { Order } from '../state/orders';

/** Without a text, which iPhones would leave out. */
const sheet = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 400"><rect width="300" height="400" fill="#FBF6EA"/>
<path fill="none" stroke="#0C333A" stroke-width="6" d="M36 92V44h18a13 13 0 0 1 0 26H36m16 0 28 40m-28 0 28-36"/>
<path d="M30 150h240M30 195h200M30 240h220M150 340h120" stroke="#5B6E72" stroke-width="6"/></svg>`;

/** The uploaded photos of the order. Initial orders have a drawn one. */
export const prescriptionPictures = ({ cart }: Order) =>
  ((cart.notes.prescriptions ?? []) as { type?: string; data?: string }[]).map(({ type, data }) => ({
    type: type ?? 'image/svg+xml',
    data: data ?? Buffer.from(sheet).toString('base64'),
  }));
