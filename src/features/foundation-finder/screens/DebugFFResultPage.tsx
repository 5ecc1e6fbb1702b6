import { NavigationService } from '@/navigation/navigation-service';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/layout/Screen';

const routes = ['Prescription'];
const sampleParams = { sessionId: '1', prescriptionCode: 'P1' };

/** For developers: opens screens with sample parameters. */
export default function DebugFFResultPage() {
  return (
    <Screen title="Sample screens" isPadded>
      {routes.map((name) => (
        <Button
          key={name}
          kind="secondary"
          label={name}
          onPress={() => NavigationService.pushNamed(name, sampleParams)}
        />
      ))}
    </Screen>
  );
}
