import type { Order } from '../state/orders';

const sheet = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 400"><rect width="300" height="400" fill="#FBF6EA"/>
<text x="30" y="90" font-size="64" font-family="serif" fill="#0C333A">Rx</text>
<path d="M30 150h240M30 195h200M30 240h220M150 340h120" stroke="#5B6E72" stroke-width="6"/></svg>`;

/** The uploaded photos of the order. Initial orders have a drawn one. */
export const prescriptionPictures = ({ cart }: Order) =>
  ((cart.notes.prescriptions ?? []) as { type?: string; data?: string }[]).map(({ type, data }) => ({
    type: type ?? 'image/svg+xml',
    data: data ?? Buffer.from(sheet).toString('base64'),
  }));
