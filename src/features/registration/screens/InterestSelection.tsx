import type { ScreenProps } from '@/navigation/routes';
import { InterestSheet } from '../interests/InterestSheet';
import { saveInterests } from '../interests/requests';

/** Lies over the home, and asks a member who was away for long what they care about now. */
export default function InterestSelection({ navigation }: ScreenProps<'InterestSelection'>) {
  return <InterestSheet occasion="return" send={saveInterests} onEnd={() => navigation.goBack()} />;
}
