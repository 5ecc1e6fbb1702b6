/** The fields that every request for a product's detail asks for. */
export const productFields =
  'FULL,ovraPromoStartDate,ovraPromoEndDate,ovraVariantType,ovraExclusiveBrand,ovraPrice(FULL),ovraMarkDownPrice(FULL),ovraMarkDownMemPrice(FULL),masterBrand,ovraWeight';
