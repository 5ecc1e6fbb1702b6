import { allCalls } from './calls';
import { collectRoutes } from './routes';
import { cartEndpoints } from '@/network/endpoints/cart';
test('x', () => {
  const more = ['postPrescription','getPrescription','deletePrescription','getOrderPrescription','getSubscriptionHistoryApiHK','CriteoContentApi','postOmniChat','productDetailPaymentDeliveryAPI'];
  const mine = [...Object.keys(cartEndpoints), ...more];
  console.log(collectRoutes(allCalls).filter((r) => !r.answer && r.names.some((n) => mine.includes(n))).map((r) => `${r.method} ${r.path} ${r.names}`).join('\n'));
});
