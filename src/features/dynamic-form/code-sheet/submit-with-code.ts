import { isRefusal } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import type { FormModel } from '../model/form-model';

/**
 * Submits the step of a form whose last step is a one-time code. A refused code stays in its sheet; when the form itself
 * is refused the code was right, and the sheet closes: the fields are to be changed. After a lost answer it stays open,
 * and the same request is sent again.
 */
export function submitWithCode(form: FormModel, options: { id?: string } = {}) {
  const step = form.nowStep;
  let isWholeForm = false;
  return form.submit({
    ...options,
    isSimpleBody: true,
    stopsAtUnknownStep: true,
    amendBody(body, isWhole) {
      isWholeForm = isWhole;
      return body;
    },
    onRefusal(error) {
      if (isWholeForm && isRefusal(error)) form.goToStep(0);
      form.showRefusal(error, step, isWholeForm || step > 0 ? '' : I18n.translate('formUpdate_error_title'));
      return true;
    },
  });
}
