import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { EmptyState } from '@/ui/states/EmptyState';

/** Finishes the binding of a card for a caller without a page of its own for it. */
export default function TolvarypaySetupSuccessBackPage({ navigation }: ScreenProps<'TolvarypaySetupSuccessBackPage'>) {
  return (
    <Screen
      title={I18n.translate('tolvaryPay_title')}
      button={{ label: I18n.translate('general_ok'), onPress: () => navigation.goBack() }}
    >
      <EmptyState
        picture={PageImages.share_success()}
        title={I18n.translate('tolvaryPay_setupSuccess_title')}
        text={I18n.translate('tolvaryPay_setupSuccess_text')}
      />
    </Screen>
  );
}
