import type { EndpointRecord } from './endpoint-record';
import { beautyEndpoints } from './endpoints/beauty';
import { cartEndpoints } from './endpoints/cart';
import { catalogueEndpoints } from './endpoints/catalogue';
import { configEndpoints } from './endpoints/config';
import { contentEndpoints } from './endpoints/content';
import { memberEndpoints } from './endpoints/member';
import { orderEndpoints } from './endpoints/orders';
import { paymentEndpoints } from './endpoints/payment';
import { storeEndpoints } from './endpoints/stores';
import { walletEndpoints } from './endpoints/wallet';

/** Every backend call of the data services, by name. */
export const ApiEndpoints = {
  ...configEndpoints,
  ...contentEndpoints,
  ...storeEndpoints,
  ...catalogueEndpoints,
  ...cartEndpoints,
  ...orderEndpoints,
  ...paymentEndpoints,
  ...walletEndpoints,
  ...memberEndpoints,
  ...beautyEndpoints,
} satisfies Record<string, EndpointRecord>;
