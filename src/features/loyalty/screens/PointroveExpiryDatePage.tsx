import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { useAppSelector } from '@/store/use-app-selector';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { ExpiryTable } from '../points/ExpiryTable';
import { lotsOf } from '../points/point-rules';

/** When the member's points expire: a sheet over the page that showed the next ones. */
export default function PointroveExpiryDatePage({ navigation }: ScreenProps<'PointroveExpiryDatePage'>) {
  const balance = useAppSelector(({ points }) => points.userWsDTO);
  return (
    <ModalSheet isOpen title={I18n.translate('pointrove_expiry_date')} onClose={() => navigation.goBack()}>
      <ExpiryTable lots={lotsOf(balance ?? undefined)} />
    </ModalSheet>
  );
}
