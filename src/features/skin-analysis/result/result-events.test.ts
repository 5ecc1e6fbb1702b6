import { InsiderTracker } from '@/analytics/insider-tracker';
import type { ProductWsDTO } from '@/records/product';
import { reportConcern, reportRoutines } from './result-events';

const sendEvent = jest.spyOn(InsiderTracker, 'sendEvent').mockImplementation();
const setAttribute = jest.spyOn(InsiderTracker, 'setCustomAttribute').mockImplementation();
const sent = () => sendEvent.mock.calls.map(([, parameters]) => parameters);
beforeEach(() => jest.clearAllMocks());

test('a routine reports its products in the order of the steps, with "N.A." for missing ones', () => {
  reportRoutines([{ type: 'day', protect: { detail: { sku: '2' } }, cleanse: { detail: { sku: '1', name: 'Foam' } } }]);
  expect(sent()).toMatchObject([
    { product_id: 'BP_1', product_name: 'Foam', taxonomy: 'day/cleanse' },
    { product_id: 'BP_2', product_name: 'N.A.', taxonomy: 'day/protect', price: 'N.A.' },
  ]);
});

test('a concern reports its first product; without one an empty event, and without a search nothing', () => {
  const promotionProducts = [{ code: 'BP_7' }, { code: 'BP_8', name: 'Serum' }] as ProductWsDTO[];
  const found = { promotionProducts, productMap: [{ key: 'pores', code: 'BP_8' }] };
  reportConcern({ concernCode: 'pores' }, {});
  reportConcern({ concernCode: 'pores' }, found);
  reportConcern({ concernCode: 'acne' }, found);
  expect(sent()).toEqual([
    expect.objectContaining({ product_id: 'BP_8', product_name: 'Serum', brand_name: 'N.A.' }),
    {},
  ]);
  expect(setAttribute).toHaveBeenLastCalledWith('glowscan_brand_name', 'N.A.');
});
