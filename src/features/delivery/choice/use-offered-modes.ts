import { ask } from '@/store/ask';
import { DeliveryActions } from '@/store/delivery/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { useLoad } from '@/ui/states/page-load';

/** The cart's delivery modes, loaded anew. Those that the store has serve meanwhile, and when that fails. */
export function useOfferedModes() {
  const offered = useAppSelector((state) => state.delivery.allDeliveryModes?.zoneDeliveryModeValues) ?? [];
  const load = useLoad(() =>
    ask((onSuccess, onFailure) => DeliveryActions.getAllDeliveryModesForCart({ onSuccess, onFailure })),
  );
  return { offered, load: offered.length > 0 ? undefined : load };
}
