export { createProductsProvider, type ProductsProvider } from './products/products-provider';
