import type { ProductWsDTO } from '@/records/product';

/** Ten products that no shop sells: they show how a brand's page would look. */
export const sampleProducts: ProductWsDTO[] = Array.from({ length: 10 }, (_, position) => ({
  name: `Hydrating Face Cream ${position}`,
  images: [{ url: '/medias/products/400560-front.svg' }],
  ovraPrice: { value: 70, formattedValue: 'RM70.00' },
  ovraMarkDownPrice: { value: 64, formattedValue: 'RM64.00' },
  averageRating: 4,
  promotionFirstTag: 'Buy More Save More',
  ovraMemberOnly: true,
  ovraExclusiveBrand: true,
}));
