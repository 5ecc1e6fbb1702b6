import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { useOneRequest } from '@/flows/use-one-request';
import type { ScreenProps } from '@/navigation/routes';
import { Card } from '@/ui/layout/Card';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { chosenAnswers } from '../questions/answers';
import { askForShades } from '../questions/submit-answers';
import { askForSuggestion, firstRequest, wholeNumber } from '../suggestion';

/** Shown instead of the shades when their request got no answer. When it succeeds, it opens a new result page. */
export function TryAgain({ route: { params }, navigation }: ScreenProps<'FoundationFinderResultPage'>) {
  const { payload = firstRequest([]), selectedBrand, originalBands, questions, questionAnswerIdPair } = params;
  const once = useOneRequest();

  async function retry(): Promise<void> {
    // The run's request may have been changed for other brands since.
    const request = { ...payload, brand_id: wholeNumber(selectedBrand?.id) };
    const finderResults = await (originalBands
      ? askForSuggestion(request)
      : askForShades(request, chosenAnswers(questions, questionAnswerIdPair)));
    if (navigation.isFocused()) {
      navigation.replace('FoundationFinderResultPage', { ...params, finderResults, hasFailed: false });
    }
  }

  return (
    <Card>
      <LoadFailed onRetry={() => once(retry, () => Toast.show(I18n.translate('general_default_error_message')))} />
    </Card>
  );
}
