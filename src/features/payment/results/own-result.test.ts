import { NavigationService } from '@/navigation/navigation-service';
import { isOrderPaid, notifyBackend } from './ask-backend';
import { showOwnResult } from './own-result';

jest.mock('./ask-backend');
jest.mock('@/flows/under-overlay', () => ({ underOverlay: (work: () => unknown) => work() }));

const link = { pspCode: 'LinePay', linkData: '?payId=P7' };
const topUp = { rechargeAmount: '500' };

test.each([
  ['/orderConfirmation/7', false, 'OffineRecharge', { ...topUp, checkoutOrderNumber: '7' }],
  ['/fail?errorCode=E1&orderCode=7', false, 'OffineRecharge', { ...topUp, orderNumber: '7' }],
  ['/orderConfirmation/6', true, 'CheckoutThankyou', link],
  [undefined, true, 'OffineRecharge', { ...topUp, checkoutOrderNumber: '7' }],
  [undefined, false, 'CheckoutThankyou', link],
])('a return during a top-up that ends at %s, while its order is paid: %s', async (path, isPaid, ...page) => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReset();
  jest.mocked(isOrderPaid).mockResolvedValue(isPaid);
  jest.mocked(notifyBackend).mockImplementation(async () => (path ? `https://shop.example${path}` : Promise.reject()));
  await showOwnResult(link, {
    orderNumber: '7',
    thankYouPageNavigate: 'OffineRecharge',
    thankYouPageNavigatePayload: topUp,
  });
  expect(navigate.mock.calls).toEqual([page]);
});
