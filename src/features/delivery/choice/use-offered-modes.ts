import { ask } from '@/store/ask';
import { DeliveryActions } from '@/store/delivery/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { useLoad } from '@/ui/states/page-load';

/** Reloads the cart's delivery modes. Until then, and if that fails, the stored ones are used. */
export function useOfferedModes() {
  const offered = useAppSelector((state) => state.delivery.allDeliveryModes?.zoneDeliveryModeValues) ?? [];
  const load = useLoad(() =>
    ask((onSuccess, onFailure) => DeliveryActions.getAllDeliveryModesForCart({ onSuccess, onFailure })),
  );
  return { offered, load: offered.length > 0 ? undefined : load };
}
