import { CvsSheet } from '@/features/bag';
import type { RowProps } from '../page/types';

export const ConvenienceStoreSheet = ({ page }: RowProps) =>
  page.openSheet === 'cvs' && <CvsSheet cart={page.cart} onClose={page.actions.closeSheet} />;
