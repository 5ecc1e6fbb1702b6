import { CartInformationModule } from '@/features/bag';
import type { RowProps } from '../page/types';

export const PriceSummary = ({ page }: RowProps) => <CartInformationModule cart={page.cart} ifFromCheckout />;
