import { closeOverlay } from '@/navigation/close-overlay';
import type { ScreenProps } from '@/navigation/routes';
import { InterestSheet } from '../interests/InterestSheet';
import { saveInterests } from '../interests/requests';

/** An overlay on the home that asks a member who was away for long for their current interests. */
export default function InterestSelection({ navigation }: ScreenProps<'InterestSelection'>) {
  return <InterestSheet occasion="return" send={saveInterests} onEnd={() => closeOverlay(navigation)} />;
}
