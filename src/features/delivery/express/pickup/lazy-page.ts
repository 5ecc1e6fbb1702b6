import type { ComponentType } from 'react';
import { lazyComponent } from '@/ui/states/lazy-component';
import type { StorePickUpProps } from './StorePickUpPage';

/** For other features, which must not load the map with this one's index. */
export const StorePickUpPage: ComponentType<StorePickUpProps> = lazyComponent(() => import('./StorePickUpPage'));
