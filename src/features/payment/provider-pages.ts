import type { RouteName } from '@/navigation/routes';

/** The pages of a payment in progress. Its result replaces them, and a sign-out in another tab leaves them open. */
export const providerPages: RouteName[] = ['CheckoutPaymentGateway', 'CheckoutFormPost', 'CheckoutOVOPaymentGateway'];
