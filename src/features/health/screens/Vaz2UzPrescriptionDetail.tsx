import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { ConsultationPage } from '../consultation/ConsultationPage';

/** The e-prescription of an order, as the partner shows it. */
export default function Vaz2UzPrescriptionDetail({ route }: ScreenProps<'Vaz2UzPrescriptionDetail'>) {
  return <ConsultationPage title={I18n.translate('vaz2uz_prescription_detail_title')} url={route.params?.url} />;
}
