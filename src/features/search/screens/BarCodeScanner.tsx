import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { CameraPage } from '@/flows/CameraPage';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { CodeReader } from '../scan/CodeReader';

/** Reads one code for the page that opened it. */
export default function BarCodeScanner({ route }: ScreenProps<'BarCodeScanner'>) {
  const handleCode = (code: string) => {
    Toast.show(I18n.translate('search_scan_label_scan_succ'), { duration: 1000 });
    const { callback } = route.params ?? {};
    if (!callback) return;
    callback(code);
    NavigationService.goBack();
  };
  return <CameraPage>{(camera) => <CodeReader {...camera} onCode={handleCode} />}</CameraPage>;
}
